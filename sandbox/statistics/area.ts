import type { Area } from '../core/area';
import { bodyRoutes } from './body';
import { statisticsPages } from './pages';
import { trainingRoutes } from './training';

/** Keeps nothing of its own: every figure is worked out from the diary. */
export const statisticsArea: Area = {
  api(api) {
    bodyRoutes(api);
    trainingRoutes(api);
  },

  web: statisticsPages,
};
