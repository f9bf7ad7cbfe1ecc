import { createAction, createReducer } from '@reduxjs/toolkit';
import type { FendraUserRecord } from '@/api/gym/FendraService';
import type { ClassFilter } from '../booking/classFilter';
import { isReset, resetKeeping } from '../resets';

export const FENDRA_USER_LOADED = createAction<FendraUserRecord>('FENDRA_USER_LOADED');
export const FENDRA_SET_PERSONAL_PREFERENCES = createAction<PersonalPreference & { index: number }>(
  'FENDRA_SET_PERSONAL_PREFERENCES',
);
export const FENDRA_RESET_PERSONAL_PREFERENCES = createAction('FENDRA_RESET_PERSONAL_PREFERENCES');
export const FENDRA_SET_CLASS_FILTER = createAction<ChainFilter>('FENDRA_SET_CLASS_FILTER');

/** The chain's ids are texts, and it knows its instructors by name only. */
export type ChainFilter = ClassFilter<string>;

interface PersonalPreference {
  question: string;
  /** The position of the chosen option, or -1. */
  answer: number;
}

const initialState = {
  fendraUser: {} as FendraUserRecord,
  /** Onboarding answers that are not saved yet, by the index of their question. */
  personalPreferences: {} as Partial<Record<number, PersonalPreference>>,
  /** What limits the list of classes; null until it is known. */
  classFilter: null as ChainFilter | null,
};

export const fendraPersistentReducer = createReducer(initialState, (builder) =>
  builder
    .addCase(FENDRA_USER_LOADED, (state, { payload }) => {
      state.fendraUser = payload;
    })
    .addCase(FENDRA_SET_PERSONAL_PREFERENCES, (state, { payload: { index, ...preference } }) => {
      state.personalPreferences[index] = preference;
    })
    .addCase(FENDRA_RESET_PERSONAL_PREFERENCES, (state) => {
      state.personalPreferences = {};
    })
    .addCase(FENDRA_SET_CLASS_FILTER, (state, { payload }) => ({ ...state, classFilter: payload }))
    .addMatcher(isReset, resetKeeping(initialState, 'personalPreferences')),
);
