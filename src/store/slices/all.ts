import { brpReducer } from '../booking/brp/reducer';
import { busyReducer, failedReducer } from '../busy';
import { challengesReducer } from '../challenges/reducer';
import { notationReducer } from '../diary/entry/reducer';
import { fendraPersistentReducer } from '../gym/reducer';
import { savedTraining, soundDraft } from '../logging/state';
import { torvaneReducer } from '../logging/torvane/reducer';
import { healthkitReducer } from '../me/healthkit/reducer';
import { newsReducer } from '../news/reducer';
import { onboardingReducer } from '../onboarding/reducer';
import { onceReducer } from '../once/reducer';
import { soundWorkouts } from '../player/items';
import { codepushAtRest, codepushReducer } from '../shell/reducer';
import { shopReducer } from '../shop/reducer';
import { authAtRest, authReducer } from '../signIn/reducer';
import { friendReducer } from '../social/profile/reducer';
import { vdlReducer } from '../studio/reducer';
import { surveysReducer } from '../surveys/reducer';
import type { SavedSlice } from '../types';
import { unfinishedReducer } from '../unfinished/reducer';
import { homeReducer } from './home';
import { socialReducer } from './social';
import { trainingReducer } from './training';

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
  brp: { outlives: ({ payment = null, claimed = [] }) => ({ payment, claimed }) },
  codepush: { atRest: codepushAtRest },
  fendraPersistent: {},
  healthkit: { atRest: { syncing: false } },
  home: { outlives: soundWorkouts },
  news: {},
  once: { outlives: (saved) => saved },
  shop: {},
  training: savedTraining,
  unfinished: {
    outlives: ({ unanswered, payment = null, claimed = [], ...saved }) => ({
      unanswered,
      payment,
      claimed,
      ...soundWorkouts(saved),
      ...soundDraft(saved),
    }),
  },
  vdl: {},
} satisfies Partial<Record<keyof typeof rootReducers, SavedSlice>>;
