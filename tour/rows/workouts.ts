import type { TourRow } from '../types';

export const workouts: TourRow[] = [];
