/*
 * Gives the measurement fields their starting values: no points, no weight.
 */
import type { WeightData } from '@/api/diary/records';
import type { MeasurePoint } from '@/api/statistics/records';

export const initialMeasurementsState = {
  measurePoints: [] as MeasurePoint[],
  latestWeight: undefined as WeightData | undefined,
};
