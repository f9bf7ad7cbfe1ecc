import { createAction, createReducer } from '@reduxjs/toolkit';
import { isReset } from '../resets';

const initialState = {
  /** The last part of the app that the member has opened of those that a guided tutorial can wait for. */
  tutorialTrigger: null as string | null,
};

export const TUTORIAL_TRIGGER = createAction<{ trigger: string }>('TUTORIAL_TRIGGER');

export const challengesReducer = createReducer(initialState, (builder) =>
  builder
    .addCase(TUTORIAL_TRIGGER, (state, { payload }) => {
      state.tutorialTrigger = payload.trigger;
    })
    .addMatcher(isReset, () => initialState),
);
