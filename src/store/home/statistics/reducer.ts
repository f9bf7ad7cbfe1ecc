/*
 * Stores statistics in the `home` slice, from summaries set key by key to series nested by period
 * and span. The loaders in this folder build the actions from replies. As the slice is flat, the
 * `name` in a payload is itself a key of the state, and the case writes below it.
 */
import { createAction } from '@reduxjs/toolkit';
import type { GymVisits, Period, Series, Span } from '@/api/statistics/records';
import type { HomeCases } from '../reducer';
import { type Breakdown, NO_SPAN, type SeriesName, type spanFigures, type summaries } from './state';

type Figures = typeof spanFigures;
/**
 * A union with one member for each name and span, so a value of the wrong figure does not compile.
 */
type SpanFigure = { [Name in keyof Figures]: { name: Name; span: Span; value: Figures[Name][Span] } }[keyof Figures];

export type BreakdownName = 'exercisePerActivity' | 'learningExercisePerActivity';

export const SUMMARY_SET = createAction<Partial<typeof summaries>>('HOME_SUMMARY_SET');
export const SPAN_FIGURE_LOADED = createAction<SpanFigure>('HOME_SPAN_FIGURE_LOADED');
export const SERIES_LOADED = createAction<{ name: SeriesName; period: Period; span?: Span; series: Series }>(
  'HOME_SERIES_LOADED',
);
export const FENDRA_CLASSES_OVER_TIME_LOADED = createAction<{ period: Period; span: Span; visits: GymVisits }>(
  'FENDRA_CLASSES_OVER_TIME_LOADED',
);
export const BREAKDOWN_LOADED = createAction<{ name: BreakdownName; span?: Span | null; breakdown: Breakdown }>(
  'HOME_BREAKDOWN_LOADED',
);

export function addStatisticsCases(builder: HomeCases): void {
  builder
    .addCase(SUMMARY_SET, (state, { payload }) => {
      // Only the keys in the payload are replaced; summaries it leaves out stay as they are.
      Object.assign(state, payload);
    })
    .addCase(SPAN_FIGURE_LOADED, (state, { payload: { name, span, value } }) => {
      Object.assign(state[name], { [span]: value });
    })
    .addCase(SERIES_LOADED, (state, { payload: { name, period, span = NO_SPAN, series } }) => {
      // Spreading the held bucket keeps its other spans. A load of 'week' with '3m' writes
      // `week['3m']`, and one without a span writes `week.none` beside it.
      state[name][period] = { ...state[name][period], failed: false, [span]: { ...series, failed: false } };
    })
    .addCase(FENDRA_CLASSES_OVER_TIME_LOADED, (state, { payload: { period, span, visits } }) => {
      // Only the period that was loaded last is kept.
      const bucket = { ...state.fendraClassesOverTime[period], failed: false, [span]: { ...visits, failed: false } };
      // Spans of the same period add up: 'day' with '14d' and then 'day' with '30d' holds both,
      // and a following 'week' drops both.
      state.fendraClassesOverTime = { [period]: bucket };
    })
    .addCase(BREAKDOWN_LOADED, (state, { payload: { name, span, breakdown } }) => {
      if (span) state[name][span] = breakdown;
      else state[name] = breakdown;
    });
}
