import type { TourRow } from '../types';

export const letters: TourRow[] = [];
