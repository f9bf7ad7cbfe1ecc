import type { TourRow } from '../types';

export const gamification: TourRow[] = [];
