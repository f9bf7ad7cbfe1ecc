/*
 * Builds the rows for diary entries: forms that edit them, pages that show their detail, and
 * lists. `detail` passes a type and an id and leaves the fetching to the route, whereas `madeUp`
 * passes the content itself for entries that have no demo record. `load` and `torvane` fetch
 * through the store before a page opens, for routes that take finished data.
 */
import type { NotationOwner, WorkoutData } from '@/api/diary/records';
import type { EditionId } from '@/config/editions';
import { demoEntryIds as ids } from '../../sandbox/diary/demoIds';
import type { TourRow, TourStore } from '../types';

/**
 * Takes the type before the id, while the action takes the id first, so keep the swap in mind when
 * editing the call. `Data` is the caller's word for the shape of the result; nothing checks it
 * here.
 */
const load = async <Data>({ dispatch }: TourStore, type: string, id: number) =>
  (await dispatch((await import('@/store/diary/entry/actions')).getNotation_nostate(id, type))) as Data;

/** The detail of an entry, opened by its id alone. */
const detail = (name: string, type: string, id: number, shows: string, edition: EditionId = 'pelno'): TourRow => ({
  name: `diary-${name}`,
  edition,
  route: 'notation',
  params: { notation: { type, data: { id } } },
  shows,
});

/**
 * `Partial` lets a row state just the fields that its page shows, and the intersection adds a flag
 * that is declared here beside those of `WorkoutData`.
 */
type MadeUp = Partial<WorkoutData> & { isKnowledge?: boolean };

/** The detail of an entry that the demo data lack. */
function madeUp(name: string, type: string, entry: MadeUp, shows: string, user?: NotationOwner): TourRow {
  // The fixed date comes first so that a date in `entry` replaces it. Neither of the present calls
  // gives one, so both entries carry the default, and what they show does not depend on the day of
  // the run.
  const data = { date: '2026-03-02', ...entry };
  return {
    name: `diary-${name}`,
    edition: 'pelno',
    route: 'notation',
    params: { notation: { type, data, user } },
    shows,
  };
}

/**
 * Shared by both made-up entries. The row `diary-knowledge` looks for this name on the page, so
 * changing it here means changing that row's `shows` as well.
 */
const coachinfo = { name: 'Nora Falk', product: 'Strong in eight weeks', product_id: 753 };
/**
 * The trailing space matters: `advice.repeat(3)` joins three copies into one long text, and
 * without it each full stop would touch the next sentence.
 */
const advice =
  'Training is the signal, and rest is when the body answers it. Sleep well, eat enough, and let two easy days follow each hard one. ';

/**
 * The action may give null, which `?? undefined` turns into undefined, so the page sees the same
 * as when no `notation` was passed. Two editions share this function, and `diary-torvane-missing`
 * leaves it out to show the page without an entry.
 */
const torvane = async ({ dispatch }: TourStore) => ({
  notation:
    (await dispatch((await import('@/store/logging/torvane/actions')).getActivity_nostate(ids.torvaneapp_notation))) ??
    undefined,
});

/**
 * Both overview rows use this loader and differ in `who`, which is why one expects an entry and
 * the other the text for an empty diary.
 */
const overview = () => import('../pages/DiaryPages').then((m) => m.HomeViewPage);

/**
 * `detail` and `madeUp` put `diary-` before the name, so give them the bare part:
 * `detail('weight', ...)` becomes `diary-weight`. The rows written out in full carry the prefix
 * themselves. An edit row without an `id`, as for steps and rest, opens its form with no entry to
 * start from. Several details reuse one id across editions, so a change to that demo entry can
 * affect more than one row.
 */
export const diary: TourRow[] = [
  {
    name: 'diary-edit-weight',
    edition: 'pelno',
    route: 'weightNotation',
    params: { id: ids.weight },
    shows: 'Weight (kg)',
  },
  { name: 'diary-edit-steps', edition: 'fendra', route: 'stepsNotation', shows: 'Steps' },
  {
    name: 'diary-edit-feeling',
    edition: 'pelno',
    route: 'formNotation',
    params: { id: ids.feeling },
    shows: 'How are you feeling',
  },
  {
    name: 'diary-edit-injury',
    edition: 'pelno',
    route: 'injuryNotation',
    params: { id: ids.injury },
    shows: 'Illness',
  },
  { name: 'diary-edit-rest', edition: 'marvo', route: 'injuryNotation', shows: 'Rest' },
  {
    name: 'diary-edit-rank',
    edition: 'vollaro',
    route: 'rankNotation',
    params: { id: ids.padelrank },
    shows: 'Ranking: 4.5',
  },
  detail('run', 'workout', ids.run, 'Crisp air'),
  detail('strength', 'workout', ids.strength, 'Finally past 60 kg', 'marvo'),
  detail('cardiogym', 'workout', ids.cardiogym, 'Rowing machine', 'fendra'),
  detail('weight', 'weight', ids.weight, 'Latest measurements'),
  detail('steps', 'steps', ids.steps, 'Weekly average'),
  detail('steps-fendra', 'steps', ids.steps, 'Weekly average', 'fendra'),
  detail('feeling', 'feeling', ids.feeling, 'Very good'),
  detail('injury', 'injury', ids.injury, 'A sore throat'),
  detail('rank', 'padelrank', ids.padelrank, 'The backhand', 'vollaro'),
  detail('measure', 'measure', ids.measure, 'Waist'),
  detail('test', 'test', ids.test, 'Push-ups'),
  detail('task', 'task', ids.task, 'Lentil soup'),
  detail('task-planned', 'task', ids.plannedTask, 'Ten calm minutes'),
  detail('picture', 'image', ids.image, 'What a view!'),
  detail('picture-quillon', 'image', ids.image, 'Up on the ridge', 'quillon'),
  madeUp(
    'knowledge',
    'image',
    { isKnowledge: true, title: 'Why rest days work', coachinfo, description: advice.repeat(3) },
    'Nora Falk',
  ),
  detail('lifestyle-test', 'test', ids.lifestyleTest, 'You move a lot'),
  madeUp(
    'friend-workout',
    'workout',
    { activity: 'Running', distance: 8, duration: 2700, score: 45, coachinfo, coach_instruction: advice },
    'Maja Lindqvist',
    { id: 3, firstname: 'Maja', lastname: 'Lindqvist', image: null, show_crewlift_score: true },
  ),
  {
    name: 'diary-exercises',
    edition: 'pelno',
    route: 'exercises',
    // The route takes the exercises themselves, not an id, so the strength entry is loaded first.
    // `workout_order` is renamed on the way because the page's parameter is `workoutOrder`.
    params: async (store) => {
      const workout = await load<WorkoutData>(store, 'workout', ids.strength);
      return { exercises: workout.strength_exercises, workoutOrder: workout.workout_order };
    },
    shows: 'Core finisher',
  },
  { name: 'diary-torvane', edition: 'torvane', route: 'torvaneAppNotation', params: torvane, shows: 'Small steps' },
  { name: 'diary-morvanta', edition: 'morvanta', route: 'torvaneAppNotation', params: torvane, shows: 'Small steps' },
  { name: 'diary-torvane-missing', edition: 'torvane', route: 'torvaneAppNotation', shows: 'Back', byLabel: true },
  { name: 'diary-overview', edition: 'pelno', component: overview, shows: 'Morning run' },
  { name: 'diary-overview-empty', edition: 'pelno', who: 'new', component: overview, shows: 'Nothing here yet' },
  { name: 'diary-logged', edition: 'fendra', route: 'activities', shows: 'Morning run' },
  { name: 'diary-planned', edition: 'fendra', route: 'planned_activities', shows: 'Evening stretch' },
  { name: 'diary-missed', edition: 'fendra', route: 'missed_activities', shows: 'Yoga' },
];
