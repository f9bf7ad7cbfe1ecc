import type { TourRow } from '../types';

export const kit: TourRow[] = [];
