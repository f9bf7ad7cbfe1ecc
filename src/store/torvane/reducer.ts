/*
 * Keeps the catalogue of activity types and the flags for what is under way. getActivityTypes
 * raises its flag before the request and lowers it on either outcome. saveActivity raises
 * activityIsSaving first and lowers it last, so the time of uploadingPicture lies within it.
 */
import { createAction, createReducer, isAnyOf } from '@reduxjs/toolkit';
import type { TorvaneActivityCategory } from '@/api/torvane/records';
import { ACCOUNT_DELETED, LOGOUT } from '../resets';

const initialState = {
  activityTypes: { categories: [] as TorvaneActivityCategory[] },
  activityTypesLoading: false,
  /** From the start of a save to the end of its uploads. */
  activityIsSaving: false,
  uploadingPicture: false,
};

export const TORVANE_ACTIVITY_TYPES_LOADING = createAction('TORVANE_ACTIVITY_TYPES_LOADING');
export const TORVANE_ACTIVITY_TYPES_LOADED = createAction<{ categories: TorvaneActivityCategory[] }>(
  'TORVANE_ACTIVITY_TYPES_LOADED',
);
export const TORVANE_ACTIVITY_TYPES_LOADING_FAILED = createAction('TORVANE_ACTIVITY_TYPES_LOADING_FAILED');
export const TORVANE_SAVING_ACTIVITY = createAction('TORVANE_SAVING_ACTIVITY');
export const TORVANE_SAVING_ACTIVITY_DONE = createAction('TORVANE_SAVING_ACTIVITY_DONE');
export const TORVANE_SAVING_ACTIVITY_FAILED = createAction('TORVANE_SAVING_ACTIVITY_FAILED');
export const TORVANE_UPLOADING_PICTURE = createAction('TORVANE_UPLOADING_PICTURE');
export const TORVANE_PICTURE_UPLOADED = createAction('TORVANE_PICTURE_UPLOADED');
/**
 * Puts the whole state back to its start, the catalogue and the flags included, just as a logout
 * does.
 */
export const TORVANE_CLEAR_ACTIVITIES = createAction('TORVANE_CLEAR_ACTIVITIES');

export const torvaneReducer = createReducer(initialState, (builder) => {
  builder
    .addCase(TORVANE_ACTIVITY_TYPES_LOADING, (state) => {
      state.activityTypesLoading = true;
    })
    .addCase(TORVANE_ACTIVITY_TYPES_LOADED, (state, { payload }) => {
      state.activityTypes = payload;
      state.activityTypesLoading = false;
    })
    .addCase(TORVANE_ACTIVITY_TYPES_LOADING_FAILED, (state) => {
      state.activityTypesLoading = false;
    })
    .addCase(TORVANE_SAVING_ACTIVITY, (state) => {
      // Raised anew by each attempt, since a failed one has lowered it before a retry begins.
      state.activityIsSaving = true;
    })
    .addCase(TORVANE_UPLOADING_PICTURE, (state) => {
      state.uploadingPicture = true;
    })
    .addCase(TORVANE_PICTURE_UPLOADED, (state) => {
      // activityIsSaving stays up here, because saveActivity still has the diary to update.
      state.uploadingPicture = false;
    })
    .addMatcher(isAnyOf(TORVANE_SAVING_ACTIVITY_DONE, TORVANE_SAVING_ACTIVITY_FAILED), (state) => {
      // A failed save does not get as far as the uploads, so uploadingPicture needs no change
      // here.
      state.activityIsSaving = false;
    })
    // Nothing here is kept on the device, so the clean-up after a crash has no business with it.
    .addMatcher(isAnyOf(TORVANE_CLEAR_ACTIVITIES, LOGOUT, ACCOUNT_DELETED), () => initialState);
});
