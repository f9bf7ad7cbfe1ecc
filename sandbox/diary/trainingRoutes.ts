/*
 * Saves workouts and tasks, and takes pictures for them. Both kinds pass through `saveEntry`,
 * which decides whether the request changes a held entry or adds one, and returns the stored data
 * itself. `saveWorkout` relies on that: it writes the computed figures into the same object, then
 * counts the performed workouts again to see whether one was gained.
 */
import type { NotationDataByType, TaskData, TestData, WorkoutData } from '@/api/diary/records';
import type { Api, Call } from '../core/area';
import { nextId } from '../core/db';
import { refuse } from '../core/refusal';
import { workoutLogged } from '../gamification/workoutLogged';
import { activityTypesOf } from '../logging/activities';
import { ownTemplate } from '../workouts/templates';
import { addEntry, ownEntry, performedOf, scheduledEntry } from './entries';
import { attachUpload, keptPictures } from './pictures';
import { completeWorkout } from './workouts';

/**
 * What counts is whether the key is present, not whether it has a value.
 */
const placeOf = (sent: WorkoutData | TaskData | TestData) =>
  'planned_notation_info' in sent ? sent.planned_notation_info : sent.scheduled_notation_info;

/** Lays what was sent over the entry that it names by id or by its place in a program, or adds a new entry. */
export function saveEntry<Type extends 'workout' | 'task' | 'test'>(
  { db, me, form }: Call,
  type: Type,
  sent: NotationDataByType[Type],
) {
  // Entries are sorted and compared by day as text, which works only with this shape and its
  // leading zeros.
  if (!/^\d{4}-\d\d-\d\d$/.test(sent.date)) refuse(400, 1, '"date" is not a day');
  // An id of 0 counts as none, and the entry is then sought by its place in the program.
  const held = sent.id ? ownEntry(db, me.user.id, type, sent.id) : scheduledEntry(db, me.user.id, type, placeOf(sent));
  // A scheduled entry without an id gets one now. Pictures come from the held entry less the
  // deleted ones, not from the list that was sent. The place is cleared, and `Object.assign`
  // copies undefined too, so from then on the entry is found by id and not by place.
  const data = {
    ...sent,
    id: held?.data.id ?? nextId(db),
    images: keptPictures(held?.data, form),
    scheduled_notation_info: undefined,
    planned_workout_info: undefined,
    planned_notation_info: undefined,
  };
  return held ? Object.assign(held.data, data) : addEntry(db, me.user.id, type, data).data;
}

function saveWorkout(call: Call) {
  const { db, me, form } = call;
  const sent = form.json<WorkoutData>('object');
  if (!['planned', 'performed', 'skipped'].includes(String(sent.status))) refuse(400, 1, 'Unknown status');
  const activity = activityTypesOf(db, me.user.id).find(({ id }) => id === sent.activity_id);
  if (!activity && !sent.activity) refuse(400, 1, 'The workout has no activity');

  // Counting before and after tells a newly done workout from an edit. A planned one turned
  // performed goes from 4 to 5 and is logged; correcting one already performed leaves 4 and 4, and
  // is not.
  const countDone = () => performedOf(db, me.user.id, 'workout').length;
  const doneBefore = countDone();
  // Its item of the feed, which an edit sends back, is not the workout's own.
  const kept = { ...sent, object: undefined, icon_id: activity?.icon_id ?? sent.icon_id };
  const data = saveEntry(call, 'workout', kept);
  // The figures are worked out from the merged entry, so fields that the request left out still
  // count.
  Object.assign(data, completeWorkout(data));
  const isLogged = countDone() > doneBefore;
  if (isLogged) workoutLogged(db, me);
  const first = { ref_id: 'first-workout', title: 'Off the mark', message: 'You have logged your first workout.' };
  return { id: data.id, achievements: isLogged && doneBefore === 0 ? [first] : [] };
}

function saveTask(call: Call) {
  const { form, query, params } = call;
  // Marking a task as performed sends no record, only its day and place.
  const sent: TaskData = form.has('object')
    ? form.json('object')
    : {
        date: query.day('date'),
        status: 'performed',
        scheduled_notation_info: params.has('id')
          ? undefined
          : { scheduled_diaryscheme_id: query.number('diaryscheme_id'), scheduled_day_id: query.number('day_id') },
      };
  // The id of the path replaces any in the record. Without one it becomes 0, which makes
  // `saveEntry` look by place.
  return { notation_id: saveEntry(call, 'task', { ...sent, id: params.number('id', 0) }).id, achievements: [] };
}

export function trainingRoutes(api: Api): void {
  api.post('v5/workout', saveWorkout);
  api.post('v5/task', saveTask);
  api.post('v5/task/:id', saveTask);

  const upload =
    (type: 'workout' | 'task') =>
    ({ db, me, params, form }: Call) => {
      const id = params.number('id');
      // Templates are tried first; only an id that is not a template of the member's is looked up
      // among the entries, where `ownEntry` refuses an unknown or foreign one.
      return attachUpload(db, (ownTemplate(db, me.user.id, id) ?? ownEntry(db, me.user.id, type, id)).data, form);
    };
  api.post('v3/workout/:id/upload', upload('workout'));
  api.post('v5/task/:id/upload', upload('task'));

  api.post('v3/coachproduct/:productId/rating/workout/:templateId', ({ query }) => ({
    rating: query.number('rating'),
  }));
}
