/*
 * Runs the reset actions against a signed-in store and against the plain reducers, to pin down
 * what survives a crash and what survives a sign-out. The first two tests fill the store, note
 * what should last, dispatch `resetState` and compare. The last one needs no store: it puts a
 * stray key into the state of each reducer and looks whether the key comes through `LOGOUT`. It
 * picks up new slices from `rootReducers`, while a new unsaved field has to be added to the first
 * test by hand.
 */
import type { Reducer } from '@reduxjs/toolkit';
import { signedInStore } from '@test/store';
import type { SurveyRecord } from '@/api/surveys/records';
import { today } from '@/lib/days';
import { BRP_UPDATE_FILTER } from './booking/brp/reducer';
import { SET_MAIN_STREAK_INFO } from './gamification/reducer';
import { setPersonalPreferences } from './gym/actions';
import { beginMessage } from './inbox/chat';
import { MESSAGE_SENDING, type OutgoingMessage } from './inbox/outgoing';
import { updateCurrentWorkout } from './logging/currentWorkout';
import { SET_LATEST_SYNC } from './me/healthkit/reducer';
import { ONBOARDING_WEIGHT_SAVED } from './onboarding/reducer';
import { newWorkoutFormat, putWorkoutTemplateInState } from './player/actions';
import { LOGOUT } from './resets';
import { rootReducers, savedSlices } from './slices/all';
import { COMMENT_KEPT } from './social/comments/reducer';
import { VDL_FILTER_CHANGED } from './studio/reducer';
import { saveSurvey } from './surveys/actions';
import type { SavedSlice } from './types';
import { registerPrivacyDone, resetState } from './user/actions';
import { USER_LOADED } from './user/reducer';

test('after a crash, what can be loaded again goes, and what the member has not saved or sent yet stays', async () => {
  const { dispatch, getState } = await signedInStore();
  dispatch(putWorkoutTemplateInState({ id: 7, title: 'Legs' }));
  dispatch(newWorkoutFormat(7));
  dispatch(updateCurrentWorkout({ title: 'My draft' }));
  dispatch(saveSurvey({ id: 3, values: [] } as unknown as SurveyRecord));
  dispatch(MESSAGE_SENDING({ userId: 2, message: { id: -1, text: 'On my way' } as OutgoingMessage }));
  dispatch(beginMessage(2, { text: 'See you at six' }));
  dispatch(COMMENT_KEPT({ thread: 'streamitem 9', text: 'Well done' }));
  dispatch(setPersonalPreferences(0, 'WHAT', 2));
  dispatch(ONBOARDING_WEIGHT_SAVED({ id: 4, date: today(), value: 70 }));
  dispatch(SET_MAIN_STREAK_INFO(null));
  dispatch(SET_LATEST_SYNC('2026-03-10 08:05'));
  const { fendraPersistent, healthkit, home, onboarding, social, surveys, training } = getState();
  // These values are copied before the reset, except `mainStreakInitiated`: spelled out as true,
  // it makes the test fail if the flag was not set at all.
  const mine = {
    fendraPersistent: { personalPreferences: fendraPersistent.personalPreferences },
    home: { activeWorkouts: home.activeWorkouts, workoutTemplates: home.workoutTemplates, mainStreakInitiated: true },
    onboarding: { savedWeight: onboarding.savedWeight },
    social: { outgoing: social.outgoing, begunMessages: social.begunMessages, unsentComments: social.unsentComments },
    surveys: { surveys: surveys.surveys },
    training: { currentWorkout: training.currentWorkout },
  };

  dispatch(resetState());
  // `healthkit` stands outside `mine` because the loop after the sign-out wants every slice in
  // there changed, and this one decides for itself what a sign-out takes.
  expect(getState()).toMatchObject({ ...mine, auth: { isLoggedIn: true }, healthkit });
  expect(getState().home.user.id).toBeUndefined();
  // `home` is still the state from before the reset. Without this check, two empty
  // `activeWorkouts` would match and prove nothing.
  expect(home.activeWorkouts).toHaveProperty('7');

  // For a sign-out `resetKeeping` gives back the plain initial state, so what outlived the crash
  // has to go now.
  dispatch(LOGOUT());
  // Checked slice by slice, since one negated match against the whole of `mine` would pass as soon
  // as a single slice had changed.
  for (const [name, slice] of Object.entries(mine)) expect(getState()).not.toMatchObject({ [name]: slice });
  // As an iPhone does when the field goes, whose last word it corrects.
  dispatch(beginMessage(2, { text: 'See you at six' }));
  expect(getState().social.begunMessages).toEqual({});
});

test('after a crash, all that outlives a new build stays', async () => {
  const { dispatch, getState } = await signedInStore();
  const { user } = getState().home;
  dispatch(USER_LOADED({ user: { ...user, preferences: { ...user.preferences, unit_weight: 'lbs' } } }));
  dispatch(registerPrivacyDone(5));
  dispatch(BRP_UPDATE_FILTER({ filterType: 'gym', array: [3] }));
  dispatch(VDL_FILTER_CHANGED({ gym: [4] }));
  // A function, because the state is read once before the reset and once after. A slice without
  // `outlives` gives undefined both times, so it cannot fail the comparison.
  const lasting = () =>
    Object.entries<SavedSlice>(savedSlices).map(([name, { outlives }]) => [
      name,
      outlives?.({ ...getState()[name as keyof typeof savedSlices] }),
    ]);
  const before = lasting();
  dispatch(resetState());
  expect(lasting()).toEqual(before);
});

test('a sign-out leaves nothing of the member in any slice, but for those that tell themselves what stays', () => {
  const slices = Object.entries(rootReducers) as [string, Reducer][];
  const keeping = slices.filter(([, reducer]) => {
    // A reducer that returns its `initialState` drops the extra key. One that spreads the old
    // state keeps it, and so does one that ignores `LOGOUT`.
    const used = { ...reducer(undefined, { type: 'start' }), stray: 'theirs' };
    return 'stray' in reducer(used, LOGOUT());
  });
  // The names come in the order of `rootReducers`. A new slice without a reset shows up here as
  // one name too many.
  expect(keeping.map(([name]) => name)).toEqual(['brp', 'codepush', 'healthkit', 'unfinished']);
});
