import type { TourRow } from '../types';

export const challenges: TourRow[] = [];
