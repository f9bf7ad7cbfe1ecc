/*
 * Brings the social features together as one area with its demo data and its routes. Groups are
 * seeded before the feed, because the feed's events look them up.
 */
import type { Area } from '../core/area';
import { copyRequestRoutes, seedCopyRequests } from './copyRequests';
import { seedGroups, seedTies } from './demoCircle';
import { seedFeed } from './demoFeed';
import { feedRoutes } from './feedRoutes';
import { friendRoutes } from './friendRoutes';

export const socialArea: Area = {
  seed(db) {
    seedTies(db);
    seedGroups(db);
    seedFeed(db);
    seedCopyRequests(db);
  },

  api(api) {
    feedRoutes(api);
    friendRoutes(api);
    copyRequestRoutes(api);
  },
};
