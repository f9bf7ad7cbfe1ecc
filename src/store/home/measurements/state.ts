import type { WeightData } from '@/api/diary/records';
import type { Measurement, MeasurePoint } from '@/api/statistics/records';

export const measurementsBusy = {
  measurepointsLoading: false,
  loadingMeasurement: false,
  sendingMeasurements: false,
  loadingWeight: false,
};

export const initialMeasurementsState = {
  ...measurementsBusy,
  measurePoints: [] as MeasurePoint[],
  editedMeasurement: null as Measurement | null,
  latestWeight: undefined as WeightData | undefined,
};
