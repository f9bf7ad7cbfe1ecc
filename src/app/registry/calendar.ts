import { notBuilt } from '@/lib/notBuilt';
import { area } from './area';

export const calendar = area({
  screens: {
    Training: notBuilt('Training'),
    MarvoMyTraining: notBuilt('MarvoMyTraining'),
    FendraMyTraining: notBuilt('FendraMyTraining'),
    GenericWLMyTraining: notBuilt('GenericWLMyTraining'),
  },
  routes: {
    trainingStart: 'Training',
  },
});
