import { notBuilt } from '@/lib/notBuilt';
import { area } from './area';

export const workouts = area({
  screens: {
    WorkoutScene: notBuilt('WorkoutScene'),
    UserTemplatesScene: notBuilt('UserTemplatesScene'),
    AcceptWorkoutScene: notBuilt('AcceptWorkoutScene'),
    ExerciseLightbox: () => import('@/features/player/screens/ExerciseLightbox').then((m) => m.ExerciseLightbox),
  },
  routes: {
    workout: 'WorkoutScene',
    bookmarks: 'UserTemplatesScene',
    accept_workout: 'AcceptWorkoutScene',
    exercise_lightbox: 'ExerciseLightbox',
  },
});
