import type { TourRow } from '../types';

export const statistics: TourRow[] = [];
