import { authBusy, authReducer } from './auth/reducer';
import { codepushBusy, codepushReducer } from './codepush/reducer';
import { fendraPersistentReducer } from './fendraPersistent/reducer';
import { friendReducer } from './friend/reducer';
import { homeBusy, homeReducer } from './home/reducer';
import { notationReducer } from './notation/reducer';
import { onboardingReducer } from './onboarding/reducer';
import { socialReducer } from './social/reducer';
import { torvaneReducer } from './torvane/reducer';
import { trainingReducer } from './training/reducer';
import { trainingBusy } from './training/state';

export const rootReducers = {
  auth: authReducer,
  codepush: codepushReducer,
  fendraPersistent: fendraPersistentReducer,
  friend: friendReducer,
  home: homeReducer,
  notation: notationReducer,
  onboarding: onboardingReducer,
  torvane: torvaneReducer,
  training: trainingReducer,
  social: socialReducer,
};

/** The slices that are kept on the device, each with its busy flags as a restore must leave them. */
export const savedSlices: Partial<Record<keyof typeof rootReducers, object>> = {
  auth: authBusy,
  codepush: codepushBusy,
  fendraPersistent: {},
  home: homeBusy,
  training: trainingBusy,
};
