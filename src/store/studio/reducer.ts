/*
 * Holds the membership, the classes of a day and the filter on them. Whole loads replace their
 * part of the state, while a single class or a change of the filter is merged into what is there.
 */
import { createAction, createReducer } from '@reduxjs/toolkit';
import type { StudioClass } from '@/api/studio/classRecords';
import type { Membership } from '@/api/studio/records';
import { type ClassFilter, noFilter } from '../booking/classFilter';
import { isReset, resetKeeping } from '../resets';

export const VDL_MEMBER_LOADED = createAction<Membership>('VDL_MEMBER_LOADED');
export const VDL_CLASSES_LOADED = createAction<readonly StudioClass[]>('VDL_CLASSES_LOADED');
/**
 * The class goes to the end of the list, even if it was there before: with 1, 2 and 3 held, a new
 * 2 gives 1, 3, 2.
 */
export const VDL_CLASS_LOADED = createAction<StudioClass>('VDL_CLASS_LOADED');
export const VDL_FILTER_CHANGED = createAction<Partial<ClassFilter<number>>>('VDL_FILTER_CHANGED');

/**
 * The cast covers a membership without a number, which renewMember takes to mean that none has
 * been loaded yet.
 */
const initialState = {
  membership: { cardAccess: 'no_access' } as Membership,
  /** Those of the day that was last shown. */
  classes: [] as readonly StudioClass[],
  filter: noFilter as ClassFilter<number>,
};

/** The member's place at a studio. */
export const vdlReducer = createReducer(initialState, (builder) =>
  builder
    .addCase(VDL_MEMBER_LOADED, (state, { payload }) => ({ ...state, membership: payload }))
    .addCase(VDL_CLASSES_LOADED, (state, { payload }) => ({ ...state, classes: payload }))
    .addCase(VDL_CLASS_LOADED, (state, { payload }) => ({
      ...state,
      classes: [...state.classes.filter(({ id }) => id !== payload.id), payload],
    }))
    .addCase(VDL_FILTER_CHANGED, (state, { payload }) => ({ ...state, filter: { ...state.filter, ...payload } }))
    .addMatcher(isReset, resetKeeping(initialState, 'filter')),
);
