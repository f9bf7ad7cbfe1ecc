import { createAction, createReducer } from '@reduxjs/toolkit';

export const CODEPUSH_SET_STAGING = createAction<boolean>('CODEPUSH_SET_STAGING');
export const CODEPUSH_SET_VERSION = createAction<string>('CODEPUSH_SET_VERSION');
export const CODEPUSH_SET_PROGRESS = createAction<number | null>('CODEPUSH_SET_PROGRESS');

export const codepushAtRest = {
  /** The percentage of an update that the member is waiting for. */
  progress: null as number | null,
};

const initialState = { ...codepushAtRest, staging: false, versionString: '' };

// It describes the installation, not the member, so it outlives a sign-out.
export const codepushReducer = createReducer(initialState, (builder) =>
  builder
    .addCase(CODEPUSH_SET_STAGING, (state, { payload }) => ({ ...state, staging: payload }))
    .addCase(CODEPUSH_SET_VERSION, (state, { payload }) => ({ ...state, versionString: payload }))
    .addCase(CODEPUSH_SET_PROGRESS, (state, { payload }) => ({ ...state, progress: payload })),
);
