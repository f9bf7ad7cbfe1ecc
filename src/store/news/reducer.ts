import { createReducer } from '@reduxjs/toolkit';
import { isReset } from '../resets';

const initialState = {};

export const newsReducer = createReducer(initialState, (builder) => builder.addMatcher(isReset, () => initialState));
