/*
 * Keeps the training slice: the calendar with its counts and entries per day, the catalogues, and
 * the workout being drafted. Besides its own actions the reducer answers a deleted diary entry,
 * the return of unfinished work after a sign-in, and the resets. Entries pile up per day as they
 * load and are pruned when the strip or the shown months change. A draft number tells one current
 * workout from the next.
 */
import { createAction, createReducer } from '@reduxjs/toolkit';
import type { NotationRecord } from '@/api/diary/records';
import type { ExecutionType } from '@/api/workouts/records';
import type { Day } from '@/lib/days';
import { isSameEntry, NOTATION_DELETED } from '../home/diary/reducer';
import { CLEAR_STATE, isReset } from '../resets';
import { UNFINISHED_RETURNED } from '../unfinished/reducer';
import { type CalendarRange, type Span, spanOf } from './calendarDates';
import { type CurrentWorkout, initialTrainingState, type TrainingState } from './state';

/**
 * The fields that a catalogue load may overwrite. A new catalogue has to be named here before
 * CATALOGUE_LOADED accepts it.
 */
type Catalogues = Pick<TrainingState, 'activityTypes' | 'strengthExercises' | 'muscleGroups' | 'burnLevels' | 'icons'>;

export const UPDATE_CALENDAR = createAction<CalendarRange>('UPDATE_CALENDAR');
export const SHOULD_SET_CURRENT_DATE = createAction('SHOULD_SET_CURRENT_DATE');
export const SELECT_CALENDAR_DATE = createAction<{ selectedDate: Day; selectedOn: Day }>('SELECT_CALENDAR_DATE');
export const CALENDAR_MONTHS_SHOWN = createAction<{ months: Span }>('CALENDAR_MONTHS_SHOWN');
export const DIARY_OVERVIEW_LOADED = createAction<Pick<TrainingState, 'diary'>>('DIARY_OVERVIEW_LOADED');
export const CALENDAR_NOTATIONS_LOADED = createAction<{ date: Day; calendarNotations: NotationRecord[] }>(
  'CALENDAR_NOTATIONS_LOADED',
);
export const CATALOGUE_LOADED = createAction<Partial<Catalogues>>('TRAINING_CATALOGUE_LOADED');
export const TOGGLE_MUSCLE_GROUPS_EXPANDED = createAction('TRAINING_TOGGLE_MUSCLE_GROUPS_EXPANDED');
/** With a number, only as long as the current workout is still that one. */
export const CLEAR_CURRENT_WORKOUT = createAction<{ draftNumber?: number }>('TRAINING_CLEAR_CURRENT_WORKOUT');
export const UPDATE_CURRENT_WORKOUT = createAction<{ workout: CurrentWorkout }>('TRAINING_UPDATE_CURRENT_WORKOUT');
export const VIDEO_STATE_CHANGED = createAction<{ isPlaying: boolean }>('TRAINING_VIDEO_STATE_CHANGED');
export const SET_EXERCISE_LOGGER_MODE = createAction<{ mode: ExecutionType }>('TRAINING_SET_EXERCISE_LOGGER_MODE');

/** The days whose counts are held: those of the strip and of the month view. */
export const heldDays = ({ dates, months }: Pick<TrainingState, 'dates' | 'months'>): Span | undefined =>
  spanOf([dates[0]?.key, dates.at(-1)?.key, ...(months ?? [])]);

/** The entries of a day go with it, or the store would keep every day that was ever opened. */
function dropOtherDays(state: TrainingState): void {
  // Days are compared as strings, so their keys must sort in calendar order. What lies between the
  // strip and the shown months stays too, since only the two ends count.
  const [first = '', last = ''] = heldDays(state) ?? [];
  for (const day of Object.keys(state.calendarNotations)) {
    // The chosen day is spared even outside the span. It isn't pruned at the moment another day is
    // chosen, but at the next change of the strip or the months.
    if ((day < first || day > last) && day !== state.selectedDate) delete state.calendarNotations[day];
  }
}

/**
 * Immer lets the cases write to the state directly. Of the resets, matched last, CLEAR_STATE keeps
 * the current workout and its draft number, and the others bring back the initial state whole.
 */
export const trainingReducer = createReducer(initialTrainingState, (builder) => {
  builder
    .addCase(UPDATE_CALENDAR, (state, { payload }) => {
      state.dates = payload.dates;
      state.todayIndex = payload.todayIndex;
      // Has to follow the new dates, because the span to keep is worked out from the state.
      dropOtherDays(state);
    })
    .addCase(CALENDAR_MONTHS_SHOWN, (state, { payload }) => {
      state.months = payload.months;
      dropOtherDays(state);
    })
    .addCase(SHOULD_SET_CURRENT_DATE, (state) => {
      // Flipped rather than set, so that each request changes the value, also when two come in a
      // row.
      state.setToToday = !state.setToToday;
    })
    .addCase(SELECT_CALENDAR_DATE, (state, { payload }) => {
      // Sets the day and the day on which it was chosen together, as the one is only valid with
      // the other.
      Object.assign(state, payload);
    })
    .addCase(DIARY_OVERVIEW_LOADED, (state, { payload }) => {
      state.diary = payload.diary;
    })
    .addCase(CALENDAR_NOTATIONS_LOADED, (state, { payload }) => {
      state.calendarNotations[payload.date] = payload.calendarNotations;
    })
    .addCase(NOTATION_DELETED, (state, { payload }) => {
      // The action names an entry but no day, so all held days are searched.
      for (const [day, entries] of Object.entries(state.calendarNotations)) {
        const left = entries.filter((entry) => !isSameEntry(entry, payload));
        // Days without the entry keep their array, so nothing that depends on it sees a change.
        if (left.length === entries.length) continue;
        state.calendarNotations[day] = left;
        // Bookings and queue places are not diary entries and survive. With two entries and one
        // deleted, one is left and the counts stay as they were; with the last one deleted, only
        // these two fields remain.
        const { bookings, queued } = state.diary[day] ?? {};
        // An emptied day loses its marks at once, also when the counts can't be reloaded.
        if (left.length === 0) state.diary[day] = { bookings, queued };
      }
    })
    .addCase(CATALOGUE_LOADED, (state, { payload }) => {
      // Merges just the fields that came along: loading the icons leaves the burn levels alone.
      Object.assign(state, payload);
    })
    .addCase(TOGGLE_MUSCLE_GROUPS_EXPANDED, (state) => {
      state.muscleGroupsExpanded = !state.muscleGroupsExpanded;
    })
    .addCase(CLEAR_CURRENT_WORKOUT, (state, { payload: { draftNumber = state.draftNumber } }) => {
      // A missing number falls back to the state's own and so always matches. A reply that carries
      // 3 while the state is at 4 belongs to an earlier draft and changes nothing.
      if (draftNumber !== state.draftNumber) return;
      state.currentWorkout = null;
      state.openedWorkout = null;
      // From here on, replies that carry the old number are ignored.
      state.draftNumber += 1;
    })
    .addCase(UPDATE_CURRENT_WORKOUT, (state, { payload }) => {
      // Must come before the merge below, which would make the current workout non-null. Later
      // updates leave the opened one as it was.
      if (!state.currentWorkout) state.openedWorkout = payload.workout;
      // The merge is shallow: a title alone keeps the other fields, but a list that is sent
      // replaces the whole list.
      state.currentWorkout = { ...state.currentWorkout, ...payload.workout };
    })
    .addCase(UNFINISHED_RETURNED, (state, { payload }) => {
      // A workout that was begun since the sign-in wins over the one that returns.
      state.currentWorkout ??= payload.currentWorkout;
    })
    .addCase(VIDEO_STATE_CHANGED, (state, { payload }) => {
      state.videoIsPlaying = payload.isPlaying;
    })
    .addCase(SET_EXERCISE_LOGGER_MODE, (state, { payload }) => {
      state.exerciseLoggerMode = payload.mode;
    })
    .addMatcher(isReset, ({ currentWorkout, draftNumber }, action) =>
      CLEAR_STATE.match(action) ? { ...initialTrainingState, currentWorkout, draftNumber } : initialTrainingState,
    );
});
