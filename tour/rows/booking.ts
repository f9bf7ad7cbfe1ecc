import type { TourRow } from '../types';

export const booking: TourRow[] = [];
