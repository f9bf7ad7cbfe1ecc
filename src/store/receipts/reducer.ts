/*
 * Keeps an empty object as state and returns that same object on a reset.
 */
import { createReducer } from '@reduxjs/toolkit';
import { isReset } from '../resets';

const initialState = {};

export const receiptsReducer = createReducer(initialState, (builder) =>
  builder.addMatcher(isReset, () => initialState),
);
