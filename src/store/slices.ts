import { authAtRest, authReducer } from './auth/reducer';
import { busyReducer } from './busy';
import { codepushAtRest, codepushReducer } from './codepush/reducer';
import { fendraPersistentReducer } from './fendraPersistent/reducer';
import { friendReducer } from './friend/reducer';
import { homeReducer } from './home/reducer';
import { notationReducer } from './notation/reducer';
import { onboardingReducer } from './onboarding/reducer';
import { onceReducer } from './once/reducer';
import { socialReducer } from './social/reducer';
import { torvaneReducer } from './torvane/reducer';
import { trainingReducer } from './training/reducer';
import { trainingAtRest } from './training/state';
import { unfinishedReducer } from './unfinished/reducer';

export const rootReducers = {
  auth: authReducer,
  busy: busyReducer,
  codepush: codepushReducer,
  fendraPersistent: fendraPersistentReducer,
  friend: friendReducer,
  home: homeReducer,
  notation: notationReducer,
  onboarding: onboardingReducer,
  once: onceReducer,
  torvane: torvaneReducer,
  training: trainingReducer,
  social: socialReducer,
  unfinished: unfinishedReducer,
};

/** The slices that are kept on the device, each with what a restart must not bring back. */
export const savedSlices = {
  auth: authAtRest,
  codepush: codepushAtRest,
  fendraPersistent: {},
  home: {},
  once: {},
  training: trainingAtRest,
  unfinished: {},
} satisfies Partial<Record<keyof typeof rootReducers, object>>;
