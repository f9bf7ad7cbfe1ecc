/*
 * Files statistics into the home state: summaries whole, figures by span, breakdowns by place, and
 * series by period and then span. The loaders dispatch the actions, and `addStatisticsCases` adds
 * the matching cases to a builder it is given.
 */
import { createAction } from '@reduxjs/toolkit';
import type { GymVisits, Period, Series, Span } from '@/api/statistics/records';
import type { HomeCases } from '../slices/home';
import {
  type Breakdown,
  type BreakdownPlace,
  type Dated,
  NO_SPAN,
  type SeriesName,
  type spanFigures,
  type summaries,
} from './state';

type Figures = typeof spanFigures;
/**
 * Indexing the mapped type by its own keys gives a union, so a name fixes the type of its value:
 * 'statisticForm' must come with `notations`.
 */
type SpanFigure = { [Name in keyof Figures]: { name: Name; span: Span; value: Figures[Name][Span] } }[keyof Figures];

type SeriesLoaded =
  | { name: SeriesName; period: Period; span?: Span; series: Dated<Series> }
  | { name: 'fendraClassesOverTime'; period: Period; span: Span; series: Dated<GymVisits> };

export type BreakdownName = 'exercisePerActivity' | 'learningExercisePerActivity';

interface BreakdownLoaded {
  name: BreakdownName;
  place: BreakdownPlace;
  breakdown: Dated<Breakdown>;
}

export const SUMMARY_SET = createAction<Partial<typeof summaries>>('HOME_SUMMARY_SET');
export const SPAN_FIGURE_LOADED = createAction<SpanFigure>('HOME_SPAN_FIGURE_LOADED');
export const SERIES_LOADED = createAction<SeriesLoaded>('HOME_SERIES_LOADED');
export const BREAKDOWN_LOADED = createAction<BreakdownLoaded>('HOME_BREAKDOWN_LOADED');

export function addStatisticsCases(builder: HomeCases): void {
  builder
    .addCase(SUMMARY_SET, (state, { payload }) => {
      // Merges one level deep: a summary in the payload is replaced whole, one left out stays.
      Object.assign(state, payload);
    })
    .addCase(SPAN_FIGURE_LOADED, (state, { payload: { name, span, value } }) => {
      Object.assign(state[name], { [span]: value });
    })
    .addCase(SERIES_LOADED, (state, { payload: { name, period, span = NO_SPAN, series } }) => {
      // The copy keeps the period's other spans, and spreading undefined is fine for a period's
      // first series.
      state[name][period] = { ...state[name][period], [span]: series };
    })
    .addCase(BREAKDOWN_LOADED, (state, { payload: { name, place, breakdown } }) => {
      state[name][place] = breakdown;
    });
}
