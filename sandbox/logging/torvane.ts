/*
 * Offers a fixed list of activities in four categories, and saves what a member notes about them
 * as diary entries. One handler both creates and changes an entry, and pictures can be added to an
 * existing one by a separate upload. Activity ids are worked out from one flat list of names,
 * which serves in both directions.
 */
import type { TorvaneActivityCategory, TorvaneRecord } from '@/api/logging/torvaneRecords';
import { type Area, bare, type Call } from '../core/area';
import { found, refuse } from '../core/refusal';
import { addEntry, ownEntry } from '../diary/entries';
import { attachUpload, keptPictures } from '../diary/pictures';
import { photoOf } from '../media/addresses';

/**
 * Ids run on across the categories: Reading is 1, A walk 5, Meeting a friend 9, A nap 12. Each
 * name may stand here only once, since its id is found by searching for the name.
 */
const byCategory = {
  Mind: ['Reading', 'Meditation', 'Writing a journal', 'Learning something new'],
  Body: ['A walk', 'Stretching', 'Strength at home', 'A bike ride'],
  Together: ['Meeting a friend', 'Cooking together', 'Volunteering'],
  Recovery: ['A nap', 'Time in nature', 'An evening without screens'],
};

const names = Object.values(byCategory).flat();

/**
 * The category name picks its header picture: "Mind" gets the calm scene, while "Body" matches no
 * subject and falls back to outdoors.
 */
const categories: TorvaneActivityCategory[] = Object.entries(byCategory).map(([name, activities], index) => ({
  id: index + 1,
  name,
  header_url: photoOf(name, 'outdoors'),
  activities: activities.map((activity) => ({ id: names.indexOf(activity) + 1, name: activity })),
}));

function save({ db, me, form }: Call) {
  const sent = form.json<TorvaneRecord>('object');
  const activity = found(names[sent.activity_id - 1], 'activity');
  if (!/^\d{4}-\d\d-\d\d$/.test(sent.date)) refuse(400, 1, '"date" is not a day');
  // Put as a negated whole so that a missing figure is refused too: undefined > 0 is false.
  if (!(sent.duration > 0 && sent.quantity >= 1 && sent.feeling >= 1 && sent.feeling <= 10)) {
    refuse(400, 1, 'A figure is out of range');
  }
  if (!['low', 'average', 'high'].includes(sent.engagement)) refuse(400, 1, 'Unknown engagement');

  // An id in the record means a change to an entry that the member already has; without one, a new
  // entry is made.
  const held = sent.id ? ownEntry(db, me.user.id, 'torvaneapp_notation', sent.id).data : undefined;
  const { header_url } = categories.find(({ activities }) => activities.some(({ name }) => name === activity)) ?? {};
  // The computed fields come after the spread, so they replace any of the same name that were
  // sent.
  const data = { ...sent, activity, header_url, duration_unit: 'seconds', images: keptPictures(held, form) };
  // Object.assign writes into the stored record itself, so a change needs no further saving.
  const { id } = held ? Object.assign(held, data) : addEntry(db, me.user.id, 'torvaneapp_notation', data).data;
  return { id };
}

/** The activity log of Torvane and Morvanta. Its entries are loaded and deleted like any other of the diary. */
export const torvaneArea: Area = {
  api(api) {
    api.get('v3/torvaneapp/activity', () => bare({ status: 'ok', categories }));
    api.post('v3/torvaneapp/notation', save);
    api.post('v3/torvaneapp/notation/:id/upload', ({ db, me, params, form }) =>
      attachUpload(db, ownEntry(db, me.user.id, 'torvaneapp_notation', params.number('id')).data, form),
    );
  },
};
