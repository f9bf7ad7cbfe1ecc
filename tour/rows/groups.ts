import type { TourRow } from '../types';

export const groups: TourRow[] = [];
