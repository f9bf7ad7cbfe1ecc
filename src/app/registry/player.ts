/*
 * Declares the two screens on which a workout is performed, as a list or as a video, each with one
 * route.
 */
import { area } from './area';

export const player = area({
  screens: {
    PerformWorkoutListScene: () =>
      import('@/features/player/screens/PerformWorkoutListScene').then((m) => m.PerformWorkoutListScene),
    // Imported from the workouts feature folder, though its name and route are registered here.
    VideoWorkoutScene: () => import('@/features/workouts/screens/VideoWorkoutScene').then((m) => m.VideoWorkoutScene),
  },
  routes: {
    performWorkoutList: 'PerformWorkoutListScene',
    videoWorkout: 'VideoWorkoutScene',
  },
});
