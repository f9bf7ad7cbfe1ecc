import type { Dispatch, StateFromReducersMapObject, ThunkDispatch, UnknownAction } from '@reduxjs/toolkit';
import type { rootReducers } from './slices/all';

export type RootState = StateFromReducersMapObject<typeof rootReducers>;

export type AppDispatch = ThunkDispatch<RootState, undefined, UnknownAction> & Dispatch;

/** An action that runs at once. */
export type SyncThunk<Result = void> = (dispatch: AppDispatch, getState: () => RootState) => Result;

/** An action that takes a while. One that saves or deletes tells whether it worked. */
export type Thunk<Result = void> = SyncThunk<Promise<Result>>;

/** How a slice is kept on the device. */
export interface SavedSlice {
  /** What a restart must not bring back. */
  atRest?: object;
  /** What of it a new build takes over: all that can't be loaded again. The rest may have been given another form. */
  outlives?(saved: Readonly<Record<string, unknown>>): object;
}
