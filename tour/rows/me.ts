import type { TourRow } from '../types';

export const me: TourRow[] = [];
