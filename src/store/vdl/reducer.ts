import { createReducer } from '@reduxjs/toolkit';
import { isReset } from '../resets';

const initialState = {};

export const vdlReducer = createReducer(initialState, (builder) => builder.addMatcher(isReset, () => initialState));
