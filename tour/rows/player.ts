import type { TourRow } from '../types';

export const player: TourRow[] = [];
