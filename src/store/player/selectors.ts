/*
 * Looks up templates and workouts in progress by key; an unheld key gives undefined.
 */
import type { RootState } from '../types';
import type { TemplateKey } from './state';

export const selectWorkoutTemplate = (state: RootState, key: TemplateKey) => state.home.workoutTemplates[key];
export const selectActiveWorkout = (state: RootState, key: TemplateKey) => state.home.activeWorkouts[key];
