import type { TourRow } from '../types';

export const surveys: TourRow[] = [];
