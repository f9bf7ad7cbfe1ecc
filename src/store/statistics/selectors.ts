import { createSelector } from '@reduxjs/toolkit';
import type { RootState } from '../types';

/** The body measures that the member has taken. Undefined until they have come. */
export const selectMeasures = createSelector(
  ({ home }: RootState) => home.healthStats.measures,
  (measures) => measures?.filter(({ current_value }) => current_value !== null),
);
