import { createAction, createReducer } from '@reduxjs/toolkit';
import type { AnyNotationData } from '@/api/diary/records';
import { isReset } from '../../resets';

/** Each kind of entry is numbered by itself, and so are the templates of each kind. */
export const notationKey = (kind: string, id: number | string | undefined, isTemplate = false): string =>
  `${isTemplate ? 'template/' : ''}${kind}/${id}`;

const initialState = {
  /** The entries that detail screens have loaded in full, by `notationKey`. */
  notations: {} as Record<string, AnyNotationData>,
  /** The audio attachment that is playing. */
  selectedMediaId: undefined as number | string | undefined,
};

export const GET_NOTATION_LOADED = createAction<{ key: string; record: AnyNotationData }>('GET_NOTATION_LOADED');
export const RESET_NOTATION_DATA = createAction<{ key: string }>('RESET_NOTATION_DATA');
export const SET_SELECTED_MEDIA_ID = createAction<number | string>('SET_SELECTED_MEDIA_ID');

export const notationReducer = createReducer(initialState, (builder) => {
  builder
    .addCase(GET_NOTATION_LOADED, (state, { payload }) => {
      state.notations[payload.key] = payload.record;
    })
    .addCase(RESET_NOTATION_DATA, (state, { payload }) => {
      delete state.notations[payload.key];
    })
    .addCase(SET_SELECTED_MEDIA_ID, (state, { payload }) => {
      state.selectedMediaId = payload;
    })
    .addMatcher(isReset, () => initialState);
});
