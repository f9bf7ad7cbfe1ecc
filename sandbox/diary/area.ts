/*
 * Bundles the diary's demo data, API routes and route pictures into one area. Seeding empties the
 * diary first, then adds the past before the current week.
 */
import type { Area } from '../core/area';
import { seedHistory, seedOthers, seedYearBefore } from './demoHistory';
import { seedWeek } from './demoWeek';
import { entryRoutes } from './entryRoutes';
import { listRoutes } from './lists';
import { noteRoutes } from './noteRoutes';
import { drawRoute } from './pictures';
import { trainingRoutes } from './trainingRoutes';

export const diaryArea: Area = {
  seed(db) {
    db.diary = [];
    db.reactions = {};
    seedYearBefore(db);
    seedHistory(db);
    seedOthers(db);
    // Comes after seedOthers, whose friend's workout gets its boosts and comment here.
    seedWeek(db);
  },

  api(api) {
    listRoutes(api);
    entryRoutes(api);
    noteRoutes(api);
    trainingRoutes(api);
  },

  web(app) {
    app.get(
      '/media/route/:seed',
      ({ req }) => new Response(drawRoute(req.param('seed')), { headers: { 'Content-Type': 'image/svg+xml' } }),
    );
  },
};
