/*
 * Joins the reducers from the folders of their areas into one map and tells, for each slice kept
 * on the device, what of it outlives. Most of the `outlives` functions are made by one helper that
 * picks fields by name; others add values that their area's own helper derives from the saved
 * slice, such as orders and workouts. The entries are checked against the reducer map, so the two
 * cannot name different slices.
 */
import { brpReducer, savedOrders } from '../booking/brp/reducer';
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
import type { RootState, SavedSlice } from '../types';
import { unfinishedReducer } from '../unfinished/reducer';
import { withOnlyUnits } from '../user/state';
import { homeReducer } from './home';
import { socialReducer } from './social';
import { trainingReducer } from './training';

/**
 * The keys become the names in the state, and the field names given to `only` are checked against
 * the state's type.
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

/**
 * Makes a function that copies just the named fields. For `codepush`, a saved `{ staging: true,
 * other: 1 }` becomes `{ staging: true }`. A named field that was not saved stays absent and is
 * not set to undefined, so it cannot overwrite a default when the result is spread over one.
 */
const only =
  <Slice extends keyof RootState>(...fields: (keyof RootState[Slice])[]) =>
  (saved: object) =>
    Object.fromEntries(Object.entries(saved).filter(([name]) => fields.includes(name as keyof RootState[Slice])));

/** The slices that are kept on the device. */
export const savedSlices = {
  auth: { atRest: authAtRest },
  brp: { outlives: (saved) => ({ ...only<'brp'>('filter')(saved), orders: savedOrders(saved) }) },
  codepush: { atRest: codepushAtRest, outlives: only<'codepush'>('staging') },
  fendraPersistent: { outlives: only<'fendraPersistent'>('personalPreferences') },
  healthkit: { atRest: { syncing: false }, outlives: only<'healthkit'>('latestSync') },
  home: {
    // Of the user only what `withOnlyUnits` returns is taken. It stands last, so it would also win
    // over a `user` from the spreads above.
    outlives: (saved) => ({
      ...only<'home'>('challengeConsent', 'mainStreakInitiated', 'mainStreakDialogDisplayed')(saved),
      ...soundWorkouts(saved),
      user: withOnlyUnits(saved.user),
    }),
  },
  news: {},
  once: { outlives: ({ unanswered }) => ({ unanswered }) },
  shop: {},
  training: savedTraining,
  unfinished: {
    // `unanswered` is taken out first, so the helpers get the rest of the slice without it, and it
    // is passed on as it was saved.
    outlives: ({ unanswered, ...saved }) => ({
      unanswered,
      orders: savedOrders(saved),
      ...soundWorkouts(saved),
      ...soundDraft(saved),
    }),
  },
  vdl: { outlives: only<'vdl'>('filter') },
} satisfies Partial<Record<keyof typeof rootReducers, SavedSlice>>;
