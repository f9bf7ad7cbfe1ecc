/*
 * Connects the sandbox's workout templates and inventory to its API: the area brings the seed for
 * the demo data and registers the routes, whose handlers read or change the shared db. Looking up
 * an id that is unknown ends in notFound. The inventory's own routes are registered from here as
 * well.
 */
import type { WorkoutTemplate } from '@/api/workouts/records';
import type { Area, Call } from '../core/area';
import { notFound } from '../diary/entries';
import { keptPictures } from '../diary/pictures';
import { seedInventory } from './demoInventory';
import { inventoryRoutes } from './inventory';
import { addTemplate, findTemplate, ownTemplate, planTemplate, toTemplate } from './templates';

function create({ db, me, form }: Call) {
  return { id: addTemplate(db, me.user.id, form.json('object')).template_id };
}

function update({ db, me, params, form }: Call) {
  const id = params.number('id');
  const held = ownTemplate(db, me.user.id, id) ?? notFound();
  // Only data is replaced, so the record keeps its owner. The id from the path is set last and
  // wins over any template_id in the form.
  held.data = toTemplate(db, { ...form.json<WorkoutTemplate>('object'), images: keptPictures(held.data, form) }, id);
  return { id };
}

/** Templates and the inventory. Uploads and deletes share their paths with the diary's, and are answered there. */
export const workoutsArea: Area = {
  seed: seedInventory,

  api(api) {
    api.get('v5/template/workout/:id', ({ db, params }) => findTemplate(db, params.number('id')));
    api.post('v5/template/workout', create);
    api.post('v5/template/workout/', create);
    api.post('v5/template/workout/:id', update);
    api.post('v3/template/workout/:id/plan', ({ db, me, params, query }) => ({
      id: planTemplate(db, me.user.id, params.number('id'), query.day('date')),
    }));
    api.get(
      'v6/template/image/:id',
      ({ db, params }) => db.knowledge.find(({ data }) => data.id === params.number('id'))?.data ?? notFound(),
    );
    inventoryRoutes(api);
  },
};
