import type { Area } from '../core/area';
import { memberRoutes } from './member';

/** The member system of a studio. */
export const studioArea: Area = {
  seed(db) {
    db.studioHomes = {};
  },

  api: memberRoutes,
};
