import type { Area } from '../core/area';
import { notFound } from '../diary/entries';
import { seedPlan } from './demoPlan';
import { programTemplates, seedPrograms } from './demoPrograms';
import { programPayment } from './payment';

/** The coaches' programs, with what they come with. Their lists and their removal are with the inventory. */
export const coachingArea: Area = {
  seed(db) {
    seedPrograms(db);
    seedPlan(db);
  },

  api(api) {
    for (const [kind, data] of Object.entries(programTemplates)) {
      api.get(`v6/template/${kind}/:id`, ({ params }) => (params.number('id') === data.id ? data : notFound()));
    }
  },

  web: programPayment,
};
