import type { TourRow } from '../types';

export const settings: TourRow[] = [];
