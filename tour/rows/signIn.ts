import type { TourRow } from '../types';

export const signIn: TourRow[] = [];
