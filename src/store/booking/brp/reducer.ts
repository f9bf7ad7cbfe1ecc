import { createAction, createReducer, isAnyOf } from '@reduxjs/toolkit';
import type { Named } from '@/api/booking/records';
import type { BrpCredentials } from '@/api/me/importRecords';
import { ACCOUNT_DELETED, CLEAR_STATE, LOGOUT } from '../../resets';
import { type ClassFilter, noFilter } from '../classFilter';

/** Its gyms are the ids of business units. */
export type BrpFilter = ClassFilter<number>;

interface BrpState {
  filter: BrpFilter;
  /** What the pickers offer: all that the class list last held. */
  workoutTypes: readonly string[];
  instructors: readonly Named[];
  userId: BrpCredentials['customer_id'] | null;
  token: string | null;
  tokenExpires: string | null;
}

const initialState: BrpState = {
  filter: noFilter,
  workoutTypes: [],
  instructors: [],
  userId: null,
  token: null,
  tokenExpires: null,
};

export const SET_INSTRUCTORS = createAction<Pick<BrpState, 'instructors'>>('SET_INSTRUCTORS');
export const SET_WORKOUT_TYPES = createAction<Pick<BrpState, 'workoutTypes'>>('SET_WORKOUT_TYPES');
export const BRP_UPDATE_FILTER = createAction<{
  filterType: keyof BrpFilter;
  array: BrpFilter[keyof BrpFilter];
}>('BRP_UPDATE_FILTER');
export const BRP_CLEAR_FILTER = createAction('BRP_CLEAR_FILTER');
export const BRP_UPDATE_USER = createAction<{ brpData: BrpCredentials }>('BRP_UPDATE_USER');

/** The member's place at the gym's booking system, and their filter of its classes, which outlives a sign-out. */
export const brpReducer = createReducer(initialState, (builder) =>
  builder
    .addCase(SET_INSTRUCTORS, (state, { payload }) => ({ ...state, instructors: payload.instructors }))
    .addCase(SET_WORKOUT_TYPES, (state, { payload }) => ({ ...state, workoutTypes: payload.workoutTypes }))
    .addCase(BRP_UPDATE_FILTER, (state, { payload: { filterType, array } }) => ({
      ...state,
      filter: { ...state.filter, [filterType]: array },
    }))
    .addCase(BRP_CLEAR_FILTER, (state) => ({ ...state, filter: noFilter }))
    .addCase(BRP_UPDATE_USER, (state, { payload: { brpData } }) => ({
      ...state,
      userId: brpData.customer_id,
      token: brpData.access_token,
      tokenExpires: brpData.expire_date,
    }))
    .addCase(CLEAR_STATE, () => initialState)
    .addMatcher(isAnyOf(LOGOUT, ACCOUNT_DELETED), (state) => ({
      ...state,
      userId: null,
      token: null,
      tokenExpires: null,
    })),
);
