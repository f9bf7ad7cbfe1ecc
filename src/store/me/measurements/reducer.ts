/*
 * Defines the two actions that carry loaded measurements and adds their cases to the home slice's
 * builder, so they write into the home state.
 */
import { createAction } from '@reduxjs/toolkit';
import type { WeightData } from '@/api/diary/records';
import type { MeasurePoint } from '@/api/statistics/records';
import type { HomeCases } from '../../slices/home';

export const MEASUREPOINTS_LOADED = createAction<MeasurePoint[]>('HOME_MEASUREPOINTS_LOADED');
export const WEIGHT_LOADED = createAction<{ weightNotation?: WeightData }>('HOME_WEIGHT_LOADED');

export function addMeasurementCases(builder: HomeCases): void {
  builder
    .addCase(MEASUREPOINTS_LOADED, (state, { payload }) => {
      state.measurePoints = payload;
    })
    .addCase(WEIGHT_LOADED, (state, { payload }) => {
      // An absent notation overwrites too, so a weight held earlier is cleared.
      state.latestWeight = payload.weightNotation;
    });
}
