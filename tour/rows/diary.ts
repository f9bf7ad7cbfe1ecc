import type { TourRow } from '../types';

export const diary: TourRow[] = [];
