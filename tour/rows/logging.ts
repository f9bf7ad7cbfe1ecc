import type { TourRow } from '../types';

export const logging: TourRow[] = [];
