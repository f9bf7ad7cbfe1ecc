import { area } from './area';

export const player = area({
  screens: {
    PerformWorkoutListScene: () =>
      import('@/features/player/screens/PerformWorkoutListScene').then((m) => m.PerformWorkoutListScene),
    VideoWorkoutScene: () => import('@/features/workouts/screens/VideoWorkoutScene').then((m) => m.VideoWorkoutScene),
    FullscreenVideoScene: () =>
      import('@/features/media/screens/FullscreenVideoScene').then((m) => m.FullscreenVideoScene),
  },
  routes: {
    performWorkoutList: 'PerformWorkoutListScene',
    videoWorkout: 'VideoWorkoutScene',
    fullscreenVideo: 'FullscreenVideoScene',
  },
});
