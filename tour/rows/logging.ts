/*
 * Lists the tour rows for choosing, logging and editing workouts and other activities. Where a
 * screen needs data, a function passed as `params` prepares it before the screen opens. The
 * workout helpers end in `makeCurrent`, which puts the workout into the store and gives no params,
 * so the screen gets it from there; other helpers return their data as params. App modules are
 * imported inside these functions, not at the top.
 */
import type { NotationRecord, TorvaneData } from '@/api/diary/records';
import type { CurrentWorkout } from '@/store/logging/state';
import { demoEntryIds } from '../../sandbox/diary/demoIds';
import { demoTemplateIds } from '../../sandbox/workouts/demoIds';
import type { TourRow, TourStore } from '../types';

const nothing = () => {};

async function makeCurrent({ dispatch }: TourStore, workout: CurrentWorkout) {
  const { setWorkoutAsCurrent } = await import('@/store/logging/currentWorkout');
  dispatch(setWorkoutAsCurrent(workout));
  // Explicitly undefined, so that the row gets no params and the result of the dispatch does not
  // end up in them.
  return undefined;
}

/** Starts a workout as the picker does. */
const started =
  (name: string, status: CurrentWorkout['status'] = 'performed') =>
  async (store: TourStore) => {
    const { getActivityTypes } = await import('@/store/logging/catalogues');
    const { freshWorkout } = await import('@/features/logging/freshWorkout');
    // Has to finish before the state is read, because the lookup below searches the activity types
    // held there.
    await store.dispatch(getActivityTypes());
    const { recent, alphabetical } = store.getState().training.activityTypes;
    // `recent` comes first, so a type that stands in both lists is taken from there.
    const type = [...recent, ...alphabetical].find((each) => each.name === name);
    // An unknown name gives undefined: the current workout stays as it was and nothing throws. The
    // name must therefore match the demo catalogue exactly, capitals included.
    return type && makeCurrent(store, freshWorkout(type, status));
  };

/**
 * Fetches a stored diary entry by id and kind. `Data` is only a cast, so the caller must name the
 * type that fits `kind`; nothing checks it at run time.
 */
async function entry<Data>({ dispatch }: TourStore, id: number, kind: string) {
  const { getNotation_nostate } = await import('@/store/diary/entry/actions');
  return (await dispatch(getNotation_nostate(id, kind))) as Data;
}

const storedWorkout = (id: number) => async (store: TourStore) =>
  makeCurrent(store, await entry<CurrentWorkout>(store, id, 'workout'));

async function template(store: TourStore) {
  const { loadWorkoutTemplate } = await import('@/store/player/actions');
  // A template that comes back empty is replaced by an empty workout here, not by an error.
  return makeCurrent(store, (await store.dispatch(loadWorkoutTemplate(demoTemplateIds.fullBody))) ?? {});
}

/**
 * Prepares an exercise with a past: three sets go to storage, 10 × 50, 8 × 57.5 and 6 × 62.5, and
 * another, 8 × 60, is returned as the one to edit. The saving is awaited, so the history is
 * written before the params exist.
 */
async function squatWithHistory() {
  const { saveExerciseDataInStorage } = await import('@/store/logging/exerciseHistory');
  const squat = (reps: number, weight: number) =>
    ({ type: 'exercise', data: { exercise_id: 116, name: 'Squat', execution_type: 'reps', reps, weight } }) as const;
  await saveExerciseDataInStorage([squat(10, 50), squat(8, 57.5), squat(6, 62.5)], true);
  return { exercise: squat(8, 60), callback: nothing };
}

async function storedOwnActivity({ dispatch }: TourStore): Promise<{ activity?: TorvaneData }> {
  const { getActivity_nostate } = await import('@/store/logging/torvane/actions');
  // `?? undefined` turns a null result into a missing activity, which the optional field allows;
  // the row then still gets its params.
  return { activity: (await dispatch(getActivity_nostate(demoEntryIds.torvaneapp_notation))) ?? undefined };
}

/**
 * Spread first in a row, so that an `edition` written after it wins, as 'fendra' does in
 * 'log-activity-fendra'.
 */
const log = { route: 'logActivity', edition: 'pelno' } as const;
const exercises = { route: 'logExercises', edition: 'pelno' } as const;

export const logging: TourRow[] = [
  { name: 'select-activity', edition: 'pelno', route: 'selectActivity', shows: 'Last used' },
  {
    name: 'select-activity-plan',
    edition: 'marvo',
    route: 'selectActivity',
    params: { status: 'planned' },
    shows: 'Last used',
  },
  {
    name: 'select-activity-continue',
    edition: 'pelno',
    route: 'selectActivity',
    params: started('Running'),
    shows: 'Start over',
  },
  { ...log, name: 'log-activity', params: started('Running'), shows: 'Distance' },
  { ...log, name: 'log-activity-fendra', edition: 'fendra', params: started('Padel'), shows: 'Distance' },
  {
    ...log,
    name: 'log-activity-plan',
    edition: 'marvo',
    params: started('Strength training', 'planned'),
    shows: 'Plan activity',
  },
  {
    ...log,
    name: 'log-activity-template',
    edition: 'brekko',
    params: started('Strength training', 'template'),
    shows: 'Save as template',
  },
  { ...log, name: 'log-activity-stored', params: storedWorkout(demoEntryIds.run), shows: 'Running' },
  {
    ...log,
    name: 'log-activity-edit-template',
    // `template` is awaited only for putting the workout into the store. It gives no params
    // itself, so the edit flag is returned separately.
    params: async (store) => {
      await template(store);
      return { editMode: true };
    },
    shows: 'Edit activity',
  },
  { ...log, name: 'log-cardiogym', params: storedWorkout(demoEntryIds.cardiogym), shows: 'Rowing machine' },
  { ...log, name: 'log-cardiogym-row', params: started('Treadmill'), shows: 'Level' },
  { ...exercises, name: 'log-exercises', params: template, shows: 'Add block' },
  {
    ...exercises,
    name: 'log-exercises-performed',
    edition: 'kelstad',
    params: storedWorkout(demoEntryIds.strength),
    shows: 'Hip thrust',
  },
  { ...exercises, name: 'log-exercises-empty', params: started('Strength training', 'planned'), shows: 'Add block' },
  {
    name: 'select-exercise',
    edition: 'pelno',
    route: 'selectExercise',
    params: { callback: nothing },
    shows: 'Last used',
  },
  {
    name: 'edit-exercise',
    edition: 'pelno',
    route: 'editStrengthExercise',
    params: squatWithHistory,
    shows: 'Last workout',
  },
  {
    name: 'edit-exercise-time',
    edition: 'fendra',
    route: 'editStrengthExercise',
    params: {
      exercise: { type: 'exercise', data: { exercise_id: 145, name: 'Plank', execution_type: 'time', duration: 90 } },
      callback: nothing,
    },
    shows: 'Plank',
  },
  { name: 'create-activity', edition: 'pelno', route: 'createActivity', shows: 'Next' },
  { name: 'image-notation-new', edition: 'pelno', route: 'imageNotation', shows: 'Save' },
  { name: 'image-notation-torvane', edition: 'torvane', route: 'imageNotation', shows: 'OK' },
  {
    name: 'image-notation-edit',
    edition: 'pelno',
    route: 'imageNotation',
    // The fetched data is wrapped together with its type. The type, the kind passed to `entry` and
    // the cast have to agree.
    params: async (store) => ({
      editedNotation: {
        type: 'image',
        data: await entry<NotationRecord<'image'>['data']>(store, demoEntryIds.image, 'image'),
      },
    }),
    shows: 'Save',
  },
  { name: 'select-torvane-activity', edition: 'torvane', route: 'selectTorvaneActivity', shows: 'Meditation' },
  {
    name: 'log-torvane-activity',
    edition: 'torvane',
    route: 'logTorvaneActivity',
    params: storedOwnActivity,
    shows: 'Reading',
  },
  { name: 'select-morvanta-activity', edition: 'morvanta', route: 'selectMorvantaActivity', shows: 'Meditation' },
  {
    name: 'log-morvanta-activity',
    edition: 'morvanta',
    route: 'logMorvantaActivity',
    // The activity is written out here instead of being fetched; only its header address needs an
    // app module, hence the function.
    params: async () => {
      const { heroImageUrl } = await import('@/api/logging/iconAddresses');
      return { activity: { activity_id: 2, name: 'Meditation', header_url: heroImageUrl(22) } };
    },
    shows: 'Meditation',
  },
];
