import type { Dispatch, StateFromReducersMapObject, ThunkDispatch, UnknownAction } from '@reduxjs/toolkit';
import type { rootReducers } from './slices';

export type RootState = StateFromReducersMapObject<typeof rootReducers>;

export type AppDispatch = ThunkDispatch<RootState, undefined, UnknownAction> & Dispatch;

/** An action that runs at once. */
export type SyncThunk<Result = void> = (dispatch: AppDispatch, getState: () => RootState) => Result;

/** An action that takes a while. One that saves or deletes tells whether it worked. */
export type Thunk<Result = void> = SyncThunk<Promise<Result>>;

/** The three things that an action may do to the form that sent it. */
export interface FormHandle {
  setSubmitting(submitting: boolean): void;
  resetForm(): void;
  setStatus(status: 'ok'): void;
}
