import type { TourRow } from '../types';

export const onboarding: TourRow[] = [];
