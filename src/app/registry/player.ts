import { notBuilt } from '@/lib/notBuilt';
import { area } from './area';

export const player = area({
  screens: {
    PerformWorkoutListScene: notBuilt('PerformWorkoutListScene'),
    VideoWorkoutScene: notBuilt('VideoWorkoutScene'),
    FullscreenVideoScene: notBuilt('FullscreenVideoScene'),
  },
  routes: {
    performWorkoutList: 'PerformWorkoutListScene',
    videoWorkout: 'VideoWorkoutScene',
    fullscreenVideo: 'FullscreenVideoScene',
  },
});
