import {
  FendraMyTraining,
  GenericWLMyTraining,
  MarvoMyTraining,
  Training,
} from '@/features/calendar/screens/MyTrainingScene';
import { area } from './area';

// Most starts open the diary, so it comes with the app's first file, and still runs only when it is shown. That puts
// the common parts of the kit there too: on their own they would be dozens of small files for every screen to fetch.
export const calendar = area({
  screens: {
    Training: async () => Training,
    MarvoMyTraining: async () => MarvoMyTraining,
    FendraMyTraining: async () => FendraMyTraining,
    GenericWLMyTraining: async () => GenericWLMyTraining,
  },
  routes: {
    trainingStart: 'Training',
  },
});
