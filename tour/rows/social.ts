import type { TourRow } from '../types';

export const social: TourRow[] = [];
