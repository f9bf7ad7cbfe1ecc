import { createAction, createReducer } from '@reduxjs/toolkit';
import type {
  EffortKey,
  EffortOption,
  EquipmentOption,
  FiltrationOption,
  FiltrationsRecord,
} from '@/api/onboarding/records';
import { isReset } from '../resets';

/** The answers so far, by screen. */
export interface UserInput {
  objectives?: FiltrationOption[];
  locations?: FiltrationOption['id'][];
  effort?: Partial<Record<EffortKey, EffortOption>>;
  equipment?: EquipmentOption[];
  interests?: FiltrationOption[];
}

interface SavedWeight {
  id?: number;
  value: number;
}

const initialState = {
  totalSteps: 6,
  /** True until the options have been asked for, and while they load or the answers are posted. */
  filtrationsLoading: true,
  filtrationsFailed: false,
  filtrationsPosted: false,
  filtrations: {} as FiltrationsRecord,
  userInput: {} as UserInput,
  updatePreferencesLoading: false,
  /** Stays set until the next try. */
  updatePreferencesFailed: false,
  /** The weight that went through in a save whose other half failed, so that a retry adds no second entry. */
  savedWeight: null as SavedWeight | null,
};

export const SET_TOTAL_STEPS = createAction<number>('SET_TOTAL_STEPS');
export const SET_USER_INPUT = createAction<UserInput>('SET_USER_INPUT');
export const FILTRATIONS_LOADING = createAction('FILTRATIONS_LOADING');
export const FILTRATIONS_LOADED = createAction<FiltrationsRecord>('FILTRATIONS_LOADED');
export const FILTRATIONS_LOADING_FAILED = createAction('FILTRATIONS_LOADING_FAILED');
export const FILTRATIONS_POSTED = createAction('FILTRATIONS_POSTED');
export const FILTRATIONS_POST_FAILED = createAction('FILTRATIONS_POST_FAILED');
export const UPDATE_PREFERENCES_LOADING = createAction('UPDATE_PREFERENCES_LOADING');
export const UPDATE_PREFERENCES_LOADED = createAction('UPDATE_PREFERENCES_LOADED');
export const UPDATE_PREFERENCES_FAILED = createAction('UPDATE_PREFERENCES_FAILED');
export const ONBOARDING_WEIGHT_SAVED = createAction<SavedWeight>('ONBOARDING_WEIGHT_SAVED');

export const onboardingReducer = createReducer(initialState, (builder) => {
  builder
    .addCase(SET_TOTAL_STEPS, (state, { payload }) => ({ ...state, totalSteps: payload }))
    .addCase(SET_USER_INPUT, (state, { payload }) => ({ ...state, userInput: { ...state.userInput, ...payload } }))
    .addCase(FILTRATIONS_LOADING, (state) => ({
      ...state,
      filtrationsLoading: true,
      filtrationsFailed: false,
      filtrationsPosted: false,
    }))
    .addCase(FILTRATIONS_LOADED, (state, { payload }) => ({
      ...state,
      filtrationsLoading: false,
      filtrations: payload,
    }))
    .addCase(FILTRATIONS_LOADING_FAILED, (state) => ({ ...state, filtrationsLoading: false, filtrationsFailed: true }))
    .addCase(FILTRATIONS_POSTED, (state) => ({ ...state, filtrationsLoading: false, filtrationsPosted: true }))
    .addCase(FILTRATIONS_POST_FAILED, (state) => ({ ...state, filtrationsLoading: false }))
    .addCase(UPDATE_PREFERENCES_LOADING, (state) => ({
      ...state,
      updatePreferencesLoading: true,
      updatePreferencesFailed: false,
    }))
    .addCase(UPDATE_PREFERENCES_LOADED, (state) => ({ ...state, updatePreferencesLoading: false, savedWeight: null }))
    .addCase(UPDATE_PREFERENCES_FAILED, (state) => ({
      ...state,
      updatePreferencesLoading: false,
      updatePreferencesFailed: true,
    }))
    .addCase(ONBOARDING_WEIGHT_SAVED, (state, { payload }) => ({ ...state, savedWeight: payload }))
    .addMatcher(isReset, () => initialState);
});
