import { area } from './area';

const myTraining = () => import('@/features/calendar/screens/MyTrainingScene');

export const calendar = area({
  screens: {
    Training: () => myTraining().then((m) => m.Training),
    MarvoMyTraining: () => myTraining().then((m) => m.MarvoMyTraining),
    FendraMyTraining: () => myTraining().then((m) => m.FendraMyTraining),
    GenericWLMyTraining: () => myTraining().then((m) => m.GenericWLMyTraining),
  },
  routes: {
    trainingStart: 'Training',
  },
});
