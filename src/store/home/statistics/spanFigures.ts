/*
 * Loads the figures that are held once per span: weight and form over a range of dates, and the
 * last known form, weight and lift up to a date. Each function turns its reply into a
 * `SPAN_FIGURE_LOADED` with the figure's own shape, and the reducer replaces just that span.
 * Callers must pass dates that fit the span, as nothing here derives one from the other.
 */
import type { Span } from '@/api/statistics/records';
import { type End, StatisticsService } from '@/api/statistics/StatisticsService';
import type { Day } from '@/lib/days';
import { load } from '../../work';
import { SPAN_FIGURE_LOADED } from './reducer';

export const getStatisticWeight = (min: End, max: End, span: Span) =>
  load({
    place: ['statisticWeight', span],
    request: StatisticsService.getWeight(min, max),
    loaded: (stats) => SPAN_FIGURE_LOADED({ name: 'statisticWeight', span, value: { ...stats, failed: false } }),
  });

export const getFormData = (min: End, max: End, span: Span) =>
  load({
    place: ['statisticForm', span],
    request: StatisticsService.getForm(min, max),
    loaded: ({ diarynotations }) => SPAN_FIGURE_LOADED({ name: 'statisticForm', span, value: diarynotations }),
  });

export const getLastFormMeasurement = (max: End, span: Span) =>
  load({
    place: ['lastFormMeasurement', span],
    request: StatisticsService.getLastForm(max),
    // Takes the first entry of the list. An empty list gives no action, so the held value stays.
    loaded: ({ diarynotations: [last] }) =>
      last && SPAN_FIGURE_LOADED({ name: 'lastFormMeasurement', span, value: last.data }),
  });

export const getLastWeightMeasurement = (max: Day, span: Span) =>
  load({
    place: ['lastWeightMeasurement', span],
    request: StatisticsService.getLastWeightMeasurement(max),
    loaded: ({ notations }) => SPAN_FIGURE_LOADED({ name: 'lastWeightMeasurement', span, value: notations?.at(-1) }),
  });

/**
 * Unlike its neighbours, this request is also given the span itself.
 */
export const getLastLiftedWeightMeasurement = (end: Day, span: Span) =>
  load({
    place: ['lastLiftedWeightMeasurement', span],
    request: StatisticsService.getLastLiftedWeightMeasurement('liftedweight', span, end),
    loaded: ({ notations }) => {
      const last = notations?.at(-1);
      // Tests the entry and not its value, so a last lift of 0 is still stored. Only the number is
      // kept, without its date.
      return last && SPAN_FIGURE_LOADED({ name: 'lastLiftedWeightMeasurement', span, value: last.value });
    },
  });
