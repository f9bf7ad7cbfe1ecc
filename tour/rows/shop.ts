import type { TourRow } from '../types';

export const shop: TourRow[] = [];
