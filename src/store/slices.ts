/*
 * Joins the reducers into the map that the store is built from and names the slices that are kept
 * on the device. A saved slice may carry fixed values in `atRest`, such as a sync flag that is
 * off, and a function in `outlives` that picks fields out of the saved slice. Slices without an
 * entry, such as `busy` and `social`, are not among the saved ones.
 */
import { authAtRest, authReducer } from './auth/reducer';
import { brpReducer } from './brp/reducer';
import { busyReducer, failedReducer } from './busy';
import { challengesReducer } from './challenges/reducer';
import { codepushAtRest, codepushReducer } from './codepush/reducer';
import { fendraPersistentReducer } from './fendraPersistent/reducer';
import { friendReducer } from './friend/reducer';
import { healthkitReducer } from './healthkit/reducer';
import { homeReducer } from './home/reducer';
import { soundWorkouts } from './home/workouts/items';
import { newsReducer } from './news/reducer';
import { notationReducer } from './notation/reducer';
import { onboardingReducer } from './onboarding/reducer';
import { onceReducer } from './once/reducer';
import { shopReducer } from './shop/reducer';
import { socialReducer } from './social/reducer';
import { surveysReducer } from './surveys/reducer';
import { torvaneReducer } from './torvane/reducer';
import { trainingReducer } from './training/reducer';
import { savedTraining, soundDraft } from './training/state';
import type { SavedSlice } from './types';
import { unfinishedReducer } from './unfinished/reducer';
import { vdlReducer } from './vdl/reducer';

/**
 * The keys are the names of the slices in the state. `savedSlices` is checked against them, so an
 * entry there for a slice that does not exist fails to compile.
 */
export const rootReducers = {
  auth: authReducer,
  brp: brpReducer,
  busy: busyReducer,
  challenges: challengesReducer,
  codepush: codepushReducer,
  failed: failedReducer,
  fendraPersistent: fendraPersistentReducer,
  friend: friendReducer,
  healthkit: healthkitReducer,
  home: homeReducer,
  news: newsReducer,
  notation: notationReducer,
  onboarding: onboardingReducer,
  once: onceReducer,
  shop: shopReducer,
  social: socialReducer,
  surveys: surveysReducer,
  torvane: torvaneReducer,
  training: trainingReducer,
  unfinished: unfinishedReducer,
  vdl: vdlReducer,
};

/** The slices that are kept on the device. */
export const savedSlices = {
  auth: { atRest: authAtRest },
  brp: {},
  codepush: { atRest: codepushAtRest },
  fendraPersistent: {},
  healthkit: { atRest: { syncing: false } },
  home: { outlives: soundWorkouts },
  news: {},
  once: { outlives: (saved) => saved },
  shop: {},
  training: savedTraining,
  unfinished: {
    // Builds a new object, so a saved field that is neither named here nor returned by one of the
    // two helpers is dropped. On a shared key the later spread wins.
    outlives: (saved) => ({
      unanswered: saved.unanswered,
      ...soundWorkouts(saved),
      ...soundDraft(saved),
    }),
  },
  vdl: {},
} satisfies Partial<Record<keyof typeof rootReducers, SavedSlice>>;
