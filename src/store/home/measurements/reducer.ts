/*
 * Defines the measurement actions and adds their cases to the shared builder of the `home` slice.
 * The `HomeCases` import is type-only, so the mutual import with the slice's reducer does not
 * exist at run time.
 */
import { createAction } from '@reduxjs/toolkit';
import type { WeightData } from '@/api/diary/records';
import type { Measurement, MeasurePoint } from '@/api/statistics/records';
import type { HomeCases } from '../reducer';

export const MEASUREPOINTS_LOADED = createAction<MeasurePoint[]>('HOME_MEASUREPOINTS_LOADED');
export const MEASUREMENT_LOADED = createAction<Measurement>('HOME_MEASUREMENT_LOADED');
export const CLEAR_MEASUREMENT = createAction('HOME_CLEAR_MEASUREMENT');
export const WEIGHT_LOADED = createAction<{ weightNotation?: WeightData }>('HOME_WEIGHT_LOADED');

export function addMeasurementCases(builder: HomeCases): void {
  builder
    .addCase(MEASUREPOINTS_LOADED, (state, { payload }) => {
      state.measurePoints = payload;
      // New points start a new edit. A measurement loaded before this action is lost, so the
      // points have to come first.
      state.editedMeasurement = null;
    })
    .addCase(MEASUREMENT_LOADED, (state, { payload }) => {
      state.editedMeasurement = payload;
    })
    .addCase(CLEAR_MEASUREMENT, (state) => {
      state.editedMeasurement = null;
    })
    .addCase(WEIGHT_LOADED, (state, { payload }) => {
      state.latestWeight = payload.weightNotation;
    });
}
