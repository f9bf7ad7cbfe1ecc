import type { NotationType } from '@/api/diary/records';
import type { Api, Call } from '../core/area';
import { presentItem, publishEntries } from '../social/stream';
import { removeOwnTemplate } from '../workouts/templates';
import { findEntry, notFound, ownEntry, removeEntry, scheduledEntry } from './entries';
import { present } from './present';
import { reactionRoutes } from './reactions';

/** What each kind is called in a path. */
const segments: Record<NotationType, string> = {
  workout: 'workout',
  task: 'task',
  test: 'test',
  image: 'image',
  knowledge: 'knowledge',
  feeling: 'feeling',
  injury: 'injury',
  measure: 'measurement',
  padelrank: 'padelrank',
  steps: 'steps',
  weight: 'weight',
  torvaneapp_notation: 'torvaneapp/notation',
};

/** Members see each other's workouts and pictures. The rest is their own business. */
function visibleEntry({ db, me, params }: Call, type: NotationType) {
  const entry = findEntry(db, type, params.number('id')) ?? notFound();
  const isShared = entry.type === 'workout' || (entry.type === 'image' && entry.data.access !== 'private');
  return isShared || entry.userId === me.user.id ? entry : notFound();
}

/** A workout comes with its item of the feed, once it has one. */
function presentInFull(call: Call, type: NotationType) {
  const { db, me } = call;
  const { data } = present(db, visibleEntry(call, type), me.user.id);
  if (type !== 'workout') return data;
  publishEntries(db);
  const item = db.stream.find(({ entryId, removed }) => entryId === data.id && !removed);
  return { ...data, object: item && presentItem(db, item, me.user.id) };
}

/** Templates and texts of the library are numbered with the entries, and go by the same addresses. */
const deleteById =
  (type: NotationType) =>
  ({ db, me, params }: Call) => {
    const id = params.number('id');
    if (!removeOwnTemplate(db, me.user.id, id)) removeEntry(db, ownEntry(db, me.user.id, type, id));
  };

const deleteScheduled =
  (type: NotationType) =>
  ({ db, me, query }: Call) => {
    const place = {
      scheduled_diaryscheme_id: query.number('diaryscheme_id'),
      scheduled_day_id: query.number('day_id'),
    };
    removeEntry(db, scheduledEntry(db, me.user.id, type, place) ?? notFound());
  };

/** Loading, deleting, commenting and boosting, which work alike for every kind. */
export function entryRoutes(api: Api): void {
  for (const [type, segment] of Object.entries(segments) as [NotationType, string][]) {
    for (const version of ['v3', 'v6']) {
      api.get(`${version}/${segment}/:id{[0-9]+}`, (call) => presentInFull(call, type));
    }
    api.delete(`v3/${segment}/:id`, deleteById(type));
    api.delete(`v3/${segment}`, deleteScheduled(type));
    reactionRoutes(api, type, (call) => ({
      kind: type,
      id: call.params.number('id'),
      ownerId: visibleEntry(call, type).userId,
    }));
  }
  api.delete('v4/workout/:id', deleteById('workout'));
  api.delete('v5/workout', deleteScheduled('workout'));
  api.delete('v5/task/:id', deleteById('task'));
}
