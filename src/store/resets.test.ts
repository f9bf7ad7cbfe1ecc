import type { Reducer } from '@reduxjs/toolkit';
import { signedInStore } from '@test/store';
import type { SurveyRecord } from '@/api/surveys/records';
import { today } from '@/lib/days';
import { SET_MAIN_STREAK_INFO } from './gamification/reducer';
import { setPersonalPreferences } from './gym/actions';
import { MESSAGE_SENDING, type OutgoingMessage } from './inbox/outgoing';
import { updateCurrentWorkout } from './logging/currentWorkout';
import { SET_LATEST_SYNC } from './me/healthkit/reducer';
import { ONBOARDING_WEIGHT_SAVED } from './onboarding/reducer';
import { newWorkoutFormat, putWorkoutTemplateInState } from './player/actions';
import { LOGOUT } from './resets';
import { rootReducers } from './slices/all';
import { saveSurvey } from './surveys/actions';
import { resetState } from './user/actions';

test('after a crash, what can be loaded again goes, and what the member has not saved or sent yet stays', async () => {
  const { dispatch, getState } = await signedInStore();
  dispatch(putWorkoutTemplateInState({ id: 7, title: 'Legs' }));
  dispatch(newWorkoutFormat(7));
  dispatch(updateCurrentWorkout({ title: 'My draft' }));
  dispatch(saveSurvey({ id: 3, values: [] } as unknown as SurveyRecord));
  dispatch(MESSAGE_SENDING({ userId: 2, message: { id: -1, text: 'On my way' } as OutgoingMessage }));
  dispatch(setPersonalPreferences(0, 'WHAT', 2));
  dispatch(ONBOARDING_WEIGHT_SAVED({ id: 4, date: today(), value: 70 }));
  dispatch(SET_MAIN_STREAK_INFO(null));
  dispatch(SET_LATEST_SYNC('2026-03-10 08:05'));
  const { fendraPersistent, healthkit, home, onboarding, social, surveys, training } = getState();
  const mine = {
    fendraPersistent: { personalPreferences: fendraPersistent.personalPreferences },
    home: { activeWorkouts: home.activeWorkouts, workoutTemplates: home.workoutTemplates, mainStreakInitiated: true },
    onboarding: { savedWeight: onboarding.savedWeight },
    social: { outgoing: social.outgoing },
    surveys: { surveys: surveys.surveys },
    training: { currentWorkout: training.currentWorkout },
  };

  dispatch(resetState());
  expect(getState()).toMatchObject({ ...mine, auth: { isLoggedIn: true }, healthkit });
  expect(getState().home.user.id).toBeUndefined();
  expect(home.activeWorkouts).toHaveProperty('7');

  dispatch(LOGOUT());
  for (const [name, slice] of Object.entries(mine)) expect(getState()).not.toMatchObject({ [name]: slice });
});

test('a sign-out leaves nothing of the member in any slice, but for those that tell themselves what stays', () => {
  const slices = Object.entries(rootReducers) as [string, Reducer][];
  const keeping = slices.filter(([, reducer]) => {
    const used = { ...reducer(undefined, { type: 'start' }), stray: 'theirs' };
    return 'stray' in reducer(used, LOGOUT());
  });
  expect(keeping.map(([name]) => name)).toEqual(['brp', 'codepush', 'healthkit', 'unfinished']);
});
