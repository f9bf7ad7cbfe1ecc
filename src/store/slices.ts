import { authBusy, authReducer } from './auth/reducer';
import { codepushBusy, codepushReducer } from './codepush/reducer';
import { homeBusy, homeReducer } from './home/reducer';

export const rootReducers = {
  auth: authReducer,
  codepush: codepushReducer,
  home: homeReducer,
};

/** The slices that are kept on the device, each with its busy flags as a restore must leave them. */
export const savedSlices: Partial<Record<keyof typeof rootReducers, object>> = {
  auth: authBusy,
  codepush: codepushBusy,
  home: homeBusy,
};
