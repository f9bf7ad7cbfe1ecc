import type { TourRow } from '../types';

export const shell: TourRow[] = [];
