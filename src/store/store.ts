import { combineReducers, configureStore, createAction, type Reducer } from '@reduxjs/toolkit';
import { requestMiddleware } from '@/api/requestMiddleware';
import { rootReducers } from './slices/all';
import type { RootState } from './types';

export const STATE_RESTORED = createAction<Partial<RootState>>('STATE_RESTORED');

const slicesReducer = combineReducers(rootReducers);

const reducer: Reducer<RootState> = (state, action) =>
  state && STATE_RESTORED.match(action) ? { ...state, ...action.payload } : slicesReducer(state, action);

export const createStore = () =>
  configureStore({
    reducer,
    // Results carry errors, which do not serialise; and the reducers freeze the state themselves.
    middleware: (defaults) => defaults({ serializableCheck: false, immutableCheck: false }).concat(requestMiddleware),
    // A sign-in's result names its request, password and all, so actions are never shown to a tool.
    devTools: false,
  });

export type AppStore = ReturnType<typeof createStore>;
