import type { TourRow } from '../types';

export const popups: TourRow[] = [];
