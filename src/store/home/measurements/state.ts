/*
 * Starting values of the measurement keys; the casts give `HomeState` types wider than null,
 * undefined and an empty array.
 */
import type { WeightData } from '@/api/diary/records';
import type { Measurement, MeasurePoint } from '@/api/statistics/records';

export const initialMeasurementsState = {
  measurePoints: [] as MeasurePoint[],
  editedMeasurement: null as Measurement | null,
  latestWeight: undefined as WeightData | undefined,
};
