/*
 * Holds what a member enters during onboarding, together with the filtrations that were loaded,
 * the number of steps and the weight already saved. Each action replaces its own part of the
 * state, except that answers are merged, so every screen can send just its own. Resets go to a
 * matcher that is given the names of the two parts holding the member's input.
 */
import { createAction, createReducer } from '@reduxjs/toolkit';
import type {
  EffortKey,
  EffortOption,
  EquipmentOption,
  FiltrationOption,
  FiltrationsRecord,
} from '@/api/onboarding/records';
import type { Day } from '@/lib/days';
import { isReset, resetKeeping } from '../resets';

/** The answers so far, by screen. */
export interface UserInput {
  objectives?: FiltrationOption[];
  locations?: FiltrationOption['id'][];
  /**
   * The merge in the reducer goes one level deep, so a new effort replaces the whole record: { a }
   * followed by { b } leaves only b.
   */
  effort?: Partial<Record<EffortKey, EffortOption>>;
  equipment?: EquipmentOption[];
  interests?: FiltrationOption[];
}

interface SavedWeight {
  id?: number;
  date: Day;
  value: number;
}

const initialState = {
  totalSteps: 6,
  filtrations: {} as FiltrationsRecord,
  userInput: {} as UserInput,
  /** So that whoever corrects it, or comes back to the page, adds no second entry to that day. */
  savedWeight: null as SavedWeight | null,
};

export const SET_TOTAL_STEPS = createAction<number>('SET_TOTAL_STEPS');
export const SET_USER_INPUT = createAction<UserInput>('SET_USER_INPUT');
export const FILTRATIONS_LOADED = createAction<FiltrationsRecord>('FILTRATIONS_LOADED');
export const ONBOARDING_WEIGHT_SAVED = createAction<SavedWeight>('ONBOARDING_WEIGHT_SAVED');

export const onboardingReducer = createReducer(initialState, (builder) => {
  builder
    .addCase(SET_TOTAL_STEPS, (state, { payload }) => ({ ...state, totalSteps: payload }))
    .addCase(SET_USER_INPUT, (state, { payload }) => ({ ...state, userInput: { ...state.userInput, ...payload } }))
    .addCase(FILTRATIONS_LOADED, (state, { payload }) => ({ ...state, filtrations: payload }))
    .addCase(ONBOARDING_WEIGHT_SAVED, (state, { payload }) => ({ ...state, savedWeight: payload }))
    .addMatcher(isReset, resetKeeping(initialState, 'userInput', 'savedWeight'));
});
