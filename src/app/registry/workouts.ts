/*
 * Registers the workout screens with `area` as lazy imports, names their routes, and lists where
 * three of them lead.
 */
import { area } from './area';

export const workouts = area({
  screens: {
    WorkoutScene: () => import('@/features/workouts/screens/WorkoutScene').then((m) => m.WorkoutScene),
    UserTemplatesScene: () =>
      import('@/features/workouts/screens/UserTemplatesScene').then((m) => m.UserTemplatesScene),
    AcceptWorkoutScene: () =>
      import('@/features/workouts/screens/AcceptWorkoutScene').then((m) => m.AcceptWorkoutScene),
    // Its module lies with the player's feature, not the workouts'. It leads nowhere from here,
    // and the root stacks present its route as an overlay.
    ExerciseLightbox: () => import('@/features/player/screens/ExerciseLightbox').then((m) => m.ExerciseLightbox),
  },
  routes: {
    workout: 'WorkoutScene',
    bookmarks: 'UserTemplatesScene',
    accept_workout: 'AcceptWorkoutScene',
    exercise_lightbox: 'ExerciseLightbox',
  },
  leadsTo: {
    WorkoutScene: ['notation', 'product', 'coach'],
    UserTemplatesScene: ['workout', 'notation', 'favorites'],
    AcceptWorkoutScene: ['workout', 'favorites'],
  },
});
