import { authBusy, authReducer } from './auth/reducer';
import { homeBusy, homeReducer } from './home/reducer';

export const rootReducers = {
  auth: authReducer,
  home: homeReducer,
};

/** The slices that are kept on the device, each with its busy flags as a restore must leave them. */
export const savedSlices: Partial<Record<keyof typeof rootReducers, object>> = {
  auth: authBusy,
  home: homeBusy,
};
