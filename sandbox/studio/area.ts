/*
 * Joins the studio's membership and class routes, and has seeding reset the home gyms and
 * bookings.
 */
import type { Area } from '../core/area';
import { classRoutes, seedClasses } from './classes';
import { memberRoutes } from './member';

/** The member system of a studio. */
export const studioArea: Area = {
  seed(db) {
    db.studioHomes = {};
    seedClasses(db);
  },

  api(api) {
    memberRoutes(api);
    classRoutes(api);
  },
};
