/*
 * Defines the calendar's actions and how they change the training state. The strip's `dates` and
 * the month view's `months` together set the span of days that is held; whenever either changes,
 * entries and counts outside it are dropped. Loaded counts replace `diary` as a whole, so whoever
 * dispatches them must already have merged in those to keep, while entries are filed day by day.
 */
import { createAction } from '@reduxjs/toolkit';
import type { NotationRecord } from '@/api/diary/records';
import type { Day } from '@/lib/days';
import { isSameEntry, NOTATION_DELETED } from '../diary/reducer';
import type { TrainingCases } from '../slices/training';
import { type CalendarRange, type Span, spanOf } from './calendarDates';
import type { CalendarState } from './state';

export const UPDATE_CALENDAR = createAction<CalendarRange>('UPDATE_CALENDAR');
export const SHOULD_SET_CURRENT_DATE = createAction('SHOULD_SET_CURRENT_DATE');
export const SELECT_CALENDAR_DATE = createAction<{ selectedDate: Day; selectedOn: Day }>('SELECT_CALENDAR_DATE');
export const CALENDAR_MONTHS_SHOWN = createAction<{ months: Span }>('CALENDAR_MONTHS_SHOWN');
export const DIARY_OVERVIEW_LOADED = createAction<Pick<CalendarState, 'diary'>>('DIARY_OVERVIEW_LOADED');
export const CALENDAR_NOTATIONS_LOADED = createAction<{ date: Day; calendarNotations: NotationRecord[] }>(
  'CALENDAR_NOTATIONS_LOADED',
);

/** The days whose counts are held: those of the strip and of the month view. */
export const heldDays = ({ dates, months }: Pick<CalendarState, 'dates' | 'months'>): Span | undefined =>
  spanOf([dates[0]?.key, dates.at(-1)?.key, ...(months ?? [])]);

/** The entries and counts of a day go with it, or the store would keep every day that was ever opened. */
function dropOtherDays(state: CalendarState): void {
  const [first = '', last = ''] = heldDays(state) ?? [];
  for (const days of [state.calendarNotations, state.diary]) {
    for (const day of Object.keys(days)) {
      // Year-first keys sort as text in date order, so 2024-05-31 comes before 2024-06-01. The
      // selected day stays even outside the span, since its entries may be on screen.
      if ((day < first || day > last) && day !== state.selectedDate) delete days[day];
    }
  }
}

export function addCalendarCases(builder: TrainingCases): void {
  builder
    .addCase(UPDATE_CALENDAR, (state, { payload }) => {
      state.dates = payload.dates;
      state.todayIndex = payload.todayIndex;
      // Has to follow the new dates, from which `heldDays` works out what may stay.
      dropOtherDays(state);
    })
    .addCase(CALENDAR_MONTHS_SHOWN, (state, { payload }) => {
      state.months = payload.months;
      dropOtherDays(state);
    })
    .addCase(SHOULD_SET_CURRENT_DATE, (state) => {
      // Flipped rather than set, so that a second request is a change as well.
      state.setToToday = !state.setToToday;
    })
    .addCase(SELECT_CALENDAR_DATE, (state, { payload }) => {
      // Writes the day together with the day of choosing; `selectChosenDay` needs both to tell
      // whether the choice still holds.
      Object.assign(state, payload);
    })
    .addCase(DIARY_OVERVIEW_LOADED, (state, { payload }) => {
      state.diary = payload.diary;
    })
    .addCase(CALENDAR_NOTATIONS_LOADED, (state, { payload }) => {
      state.calendarNotations[payload.date] = payload.calendarNotations;
    })
    .addCase(NOTATION_DELETED, (state, { payload }) => {
      for (const [day, entries] of Object.entries(state.calendarNotations)) {
        const left = entries.filter((entry) => !isSameEntry(entry, payload));
        // Also passes over days that were empty before, which would otherwise lose their counts
        // below.
        if (left.length === entries.length) continue;
        state.calendarNotations[day] = left;
        // Only these two survive; without the other counts the day no longer passes for one with
        // content.
        const { bookings, queued } = state.diary[day] ?? {};
        // An emptied day loses its marks at once, also when the counts can't be reloaded.
        if (left.length === 0) state.diary[day] = { bookings, queued };
      }
    });
}
