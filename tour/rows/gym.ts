import type { TourRow } from '../types';

export const gym: TourRow[] = [];
