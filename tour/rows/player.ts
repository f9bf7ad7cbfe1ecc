/*
 * Lists the tour rows for the workout player, from a workout just opened to one halfway through or
 * finished. `loadDemo` loads a demo template, `opening` makes the player's params from it, and
 * `underWay` builds on `opening` to bring the player to a given point by dispatching player
 * actions. Rows made by `state` use `underWay` and show a page component, while the `list` and
 * `lightbox` rows open a route.
 */
import { demoTemplateIds } from '../../sandbox/workouts/demoIds';
import type { TourRow, TourStore } from '../types';

/**
 * Ties the demo names to the keys of `demoTemplateIds`, so an unknown name in a row fails the type
 * check.
 */
type Demo = keyof typeof demoTemplateIds;

// The rows are also read outside the app, so its modules are only loaded when one is opened.
const playerActions = () => import('@/store/player/actions');

async function loadDemo(demo: Demo, { dispatch }: TourStore) {
  const template = await dispatch((await playerActions()).loadWorkoutTemplate(demoTemplateIds[demo]));
  if (!template) throw new Error(`The workout "${demo}" could not be loaded.`);
  return template;
}

const opening =
  (demo: Demo, { hint = false } = {}) =>
  async (store: TourStore) => {
    const { header_url } = await loadDemo(demo, store);
    // Records the fullscreen popup as shown before the player opens. Only 'player-hint' passes
    // `hint: true` and leaves this out.
    if (!hint) (await import('@/store/logging/remembered')).saveFullscreenPopupShown();
    return { templateId: demoTemplateIds[demo], fallbackImage: header_url, isVideoModeAvailable: true };
  };

interface Progress {
  /** The place of the selected item. Everything before it is completed. */
  at: number;
  /**
   * Completes the item at `at` as well, which otherwise is only selected.
   */
  completed?: boolean;
  video?: boolean;
  playing?: boolean;
  saved?: boolean;
}

const underWay = (demo: Demo, progress: Progress) => async (store: TourStore) => {
  const { dispatch } = store;
  const params = await opening(demo)(store);
  const id = params.templateId;
  const actions = await playerActions();
  const { saveActiveWorkout } = await import('@/store/player/saves');
  // The imports are awaited above, so this callback can dispatch its steps in one go without
  // waiting. `playerPage` receives it together with the params.
  return (await import('../pages/PlayerPage')).playerPage(params, () => {
    // For `at: 1` this is 1, so only place 0 is completed. For `at: 15` with `completed` it is 16,
    // so places 0 to 15 are completed while 15 is selected.
    const done = progress.at + (progress.completed ? 1 : 0);
    for (let place = 0; place < done; place++) dispatch(actions.completeExercise(id, place, true, true));
    dispatch(actions.selectExercise(id, progress.at));
    dispatch(actions.setVideoModeActive(id, Boolean(progress.video)));
    if (progress.playing) dispatch(actions.playWorkout(id));
    // Saving is dispatched last, after the steps that set the progress. `void` marks that its
    // promise is not waited for.
    if (progress.saved) void dispatch(saveActiveWorkout(id));
  });
};

/**
 * Shows the completed view without playing a workout, from a template and an achievement written
 * out here. It resolves to a component, a function that returns elements, and uses `createElement`
 * because a .ts file cannot hold JSX.
 */
const achievement = async () => {
  const { createElement } = await import('react');
  const { ReactNavigationActions } = await import('@/navigation/ReactNavigationActions');
  const { WorkoutComplete } = await import('@/features/player/components/complete/WorkoutComplete');
  const template = { coachinfo: { name: 'Sara Lind', product_id: 751, type: 'workout' } };
  const achievements = [{ ref_id: 1, title: 'Ten in a row', message: 'You have trained every week for ten weeks.' }];
  const achievementInfo = { ...template, achievements };
  const { Screen } = await import('@/ui/layout/Screen');
  const { brand } = await import('@/config/style');
  const children = createElement(WorkoutComplete, {
    template,
    achievementInfo,
    onComplete: ReactNavigationActions.pop,
  });
  return () => createElement(Screen, { background: brand.colors.container_background, children });
};

/** As many sets of a demo workout's first exercise as a test of speed asks for. */
const ofLength = (length: number) => async (store: TourStore) => {
  const params = await opening('fullBody')(store);
  // `opening` gives back only the params, so the template is loaded again to get at its
  // `workout_order`.
  const template = await loadDemo('fullBody', store);
  // Repeats the first entry: `ofLength(10)` makes ten one-item arrays, which `flat` joins into a
  // list of ten. Without a `workout_order` the list is empty.
  const workout_order = Array.from({ length }, () => template.workout_order?.slice(0, 1) ?? []).flat();
  // The copy keeps the template's other fields and goes into the state after both loads; `params`
  // still carries the id of the same demo.
  store.dispatch((await playerActions()).putWorkoutTemplateInState({ ...template, workout_order }));
  return params;
};

/**
 * Finds an exercise of the demo by its exact name. A name that does not match gives an empty
 * object, not an error.
 */
const popup = (demo: Demo, name: string) => async (store: TourStore) => {
  const { strength_exercises, header_url } = await loadDemo(demo, store);
  return { exercise: strength_exercises?.find((exercise) => exercise.name === name) ?? {}, fallbackImage: header_url };
};

const list = { edition: 'pelno', route: 'performWorkoutList' } as const;
const lightbox = { edition: 'pelno', route: 'exercise_lightbox' } as const;

/**
 * The edition is fixed to 'pelno'; the 'rating' row spreads the result and sets its own edition
 * after it.
 */
const state = (name: string, demo: Demo, progress: Progress, shows: string): TourRow => ({
  name: `player-${name}`,
  edition: 'pelno',
  component: underWay(demo, progress),
  shows,
});

export const player: TourRow[] = [
  { ...list, name: 'player', params: opening('fullBody'), shows: 'Romanian deadlift' },
  { ...list, name: 'player-quick', params: opening('quickStart'), shows: 'Push-up' },
  { ...list, name: 'player-blocks', params: opening('upperBody'), shows: 'Lap 1 / 3' },
  { ...list, name: 'player-hint', params: opening('fullBody', { hint: true }), shows: 'Squat' },
  { ...list, name: 'player-10-sets', params: ofLength(10), shows: 'Squat' },
  { ...list, name: 'player-200-sets', params: ofLength(200), shows: 'Squat' },
  { ...list, name: 'player-kovanta', edition: 'kovanta', params: opening('fullBody'), shows: 'Squat' },
  { ...list, name: 'player-fendra', edition: 'fendra', params: opening('coached'), shows: 'Exercise 1 of 8' },
  { ...list, name: 'player-marvo', edition: 'marvo', params: opening('intervals'), shows: 'Exercise 1 of 13' },
  state('rest', 'fullBody', { at: 1, playing: true }, 'Rest'),
  state('timed-exercise', 'intervals', { at: 3 }, '0:30'),
  state('timed-lap', 'quickStart', { at: 5 }, 'Start timer'),
  state('rounds', 'intervals', { at: 11 }, 'Glute bridge'),
  state('video', 'fullBody', { at: 0, video: true, playing: true }, 'Exercise 1 of 11'),
  state('video-paused', 'intervals', { at: 2, video: true }, 'Exercise 1 of 13'),
  state('video-rest', 'fullBody', { at: 3, video: true, playing: true }, 'Next Exercise'),
  state('video-lap', 'quickStart', { at: 5, video: true }, 'Exercise 4 of 4'),
  state('video-rounds', 'intervals', { at: 11, video: true }, 'Lap 1 of 6'),
  state('video-end', 'coached', { at: 15, completed: true, video: true }, 'Exercise 8 of 8'),
  state('complete', 'intervals', { at: 5, saved: true }, 'Save as favorite'),
  { ...state('rating', 'coached', { at: 5, saved: true }, 'Nice work!'), edition: 'fendra' },
  { name: 'player-achievement', edition: 'pelno', component: achievement, shows: 'Ten in a row' },
  { ...lightbox, name: 'exercise-video', params: popup('fullBody', 'Squat'), shows: 'Squat' },
  { ...lightbox, name: 'exercise-picture', params: popup('coached', 'Wall sit'), shows: 'Wall sit' },
];
