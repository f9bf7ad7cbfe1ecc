/*
 * Lists the rows for workout pages, the workout library, a received workout and a video class.
 * Plain pages need only a template id. The planned workout and the video class load the template
 * through the store first and build their params from it.
 */
import { demoSocialIds } from '../../sandbox/social/demoIds';
import { demoPlanIds, demoTemplateIds } from '../../sandbox/workouts/demoIds';
import type { TourRow, TourStore } from '../types';

/**
 * Ties demo names to the keys of the template ids, so an unknown name is a type error.
 */
type Demo = keyof typeof demoTemplateIds;

/**
 * Throws when no template comes back, so callers can use the result without checking it.
 */
async function load(demo: Demo, { dispatch }: TourStore) {
  const { loadWorkoutTemplate } = await import('@/store/player/actions');
  const template = await dispatch(loadWorkoutTemplate(demoTemplateIds[demo]));
  if (!template) throw new Error(`The workout "${demo}" could not be loaded.`);
  return template;
}

async function plannedToday(store: TourStore) {
  const date = (await import('@/lib/days')).today();
  // The order matters: the template is spread first, then the plan's own id, status and date
  // replace what it had. The params below still carry the template's id separately, so the two ids
  // must not be mixed up.
  const plan = { ...(await load('fullBody', store)), id: demoPlanIds.fullBody, status: 'planned', date } as const;
  return { templateId: demoTemplateIds.fullBody, workoutTemplate: plan };
}

async function videoClass(store: TourStore) {
  const template = await load('videoClass', store);
  const { saveWorkoutTemplate } = await import('@/store/player/saves');
  const { ReactNavigationActions } = await import('@/navigation/ReactNavigationActions');
  // Goes back one screen only if the save gives a truthy result; after a failed save that returns
  // a falsy one, the screen stays open.
  const onSave = async () => (await store.dispatch(saveWorkoutTemplate(template))) && ReactNavigationActions.pop();
  // Without a video list, or with an empty one, `video` becomes an empty object instead of
  // undefined.
  return { video: template.workout_videos?.[0] ?? {}, onSave };
}

/**
 * For example, page('workout-marvo', 'intervals', 'Every minute', 'marvo') opens the 'intervals'
 * template in that edition. `showCopy` is on for each row built here.
 */
const page = (name: string, demo: Demo, shows: string, edition: TourRow['edition'] = 'pelno'): TourRow => ({
  name,
  edition,
  route: 'workout',
  params: { templateId: demoTemplateIds[demo], showCopy: true },
  shows,
});

const library = { edition: 'pelno', route: 'bookmarks', shows: 'Tempo run' } as const;

export const workouts: TourRow[] = [
  page('workout', 'fullBody', 'Push and pull'),
  page('workout-figures', 'tempoRun', 'Save as performed'),
  page('workout-machines', 'machines', 'Level'),
  page('workout-video', 'videoClass', 'Play workout'),
  page('workout-coached', 'coached', 'Day 12 of 56'),
  page('workout-marvo', 'intervals', 'Every minute', 'marvo'),
  page('workout-fendra', 'tempoRun', 'Ten easy minutes', 'fendra'),
  { name: 'workout-planned', edition: 'pelno', route: 'workout', params: plannedToday, shows: 'Push and pull' },
  { ...library, name: 'templates' },
  { ...library, name: 'templates-fendra', edition: 'fendra' },
  { ...library, name: 'templates-kovanta', edition: 'kovanta' },
  { ...library, name: 'templates-empty', who: 'new', shows: 'No workouts here yet' },
  {
    name: 'accept-workout',
    edition: 'pelno',
    route: 'accept_workout',
    params: { id: demoSocialIds.copyRequest },
    shows: 'Maja sent you a workout.',
  },
  { name: 'video-workout', edition: 'pelno', route: 'videoWorkout', params: videoClass, shows: 'Close', byLabel: true },
];
