import type { TourRow } from '../types';

export const coaching: TourRow[] = [];
