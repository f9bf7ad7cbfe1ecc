import type { TourRow } from '../types';

export const calendar: TourRow[] = [];
