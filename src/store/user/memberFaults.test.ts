/*
 * Lists store actions beside a pattern for the request path that is to fail, and hands the whole
 * table to testFaults, which makes a test of each entry. Two builders cover the common shapes:
 * load first runs the action once without a fault and checks that it filled something, and send
 * marks an action that takes nothing from its reply. Entries that suit neither are written out in
 * full. The key of an entry names its case, and the action is built anew by each call, so no run
 * shares a thunk with another.
 */
import { type FaultCase, testFaults } from '@test/faultTable';
import { addDays, today } from '@/lib/days';
import * as gamification from '../gamification/actions';
import { sendZezoEvent, sendZezoNavigation, sendZezoOptIn } from '../gamification/events';
import * as inbox from '../inbox/actions';
import { deleteMessage, loadConversation, sendMessage } from '../inbox/chat';
import { connectToGym, triggerImports } from '../me/imports/actions';
import * as measurements from '../me/measurements/actions';
import { sendCode } from '../settings/codes/actions';
import * as statistics from '../statistics/actions';
import { loadExercisePerActivity, loadLearningExercisePerActivity } from '../statistics/breakdowns';
import { getFendraClassesOverTime, getWorkoutsOverTime } from '../statistics/series';
import * as figures from '../statistics/spanFigures';
import { deleteAccount, updateUserPreferences, uploadProfilePicture } from './account';
import { loadUser, loadUserProfile } from './actions';

/** A loader runs once before the fault. That must work, and gives it something to lose. */
const load = (path: string, action: FaultCase['action'], more?: Partial<FaultCase>): FaultCase => ({
  path,
  action,
  // The run before the fault goes through the same action as the faulty one. Without it, a check
  // that held data survives a failure could pass on a store that held nothing.
  prepare: async (store) => {
    // The store replaces its state instead of changing it in place, so this reference stays a true
    // picture of home before the load.
    const before = store.getState().home;
    await store.dispatch(action());
    // A loader that leaves home as it was has either failed or brought nothing new, and would
    // prove nothing later on. Cases with returnsHeld skip this: loadUser resolves to the held user
    // even after a failure, and its reply may equal the record that is already there.
    if (!more?.returnsHeld) expect(store.getState().home).not.toEqual(before);
  },
  ...more,
});

/**
 * Because more is spread last, an entry can add to these defaults or override them, as
 * deleteAccount does to name the state that it changes.
 */
const send = (path: string, action: FaultCase['action'], more?: Partial<FaultCase>): FaultCase => ({
  path,
  action,
  readsNothing: true,
  ...more,
});

/**
 * Both days are worked out once, so the statistics entries below ask for the same span. On 31
 * March, start is 1 March.
 */
const start = addDays(today(), -30);
const end = today();

// A path is matched as a pattern, and a closing $ pins its end: user/me$ leaves out longer paths
// that go on after it. Two entries may share a path, since loadUser and deleteAccount differ in
// what they do there. The strings in changes are dotted from the root of the state, so
// home.tutorial is the field tutorial of home. Actions that need arguments are wrapped in a
// function; the others are passed bare and run on their defaults.
testFaults({
  loadUser: load('user/me$', loadUser, { returnsHeld: true }),
  loadUserProfile: load('me/profile$', loadUserProfile),
  updateUserPreferences: send('preferences', () => updateUserPreferences({ firstname: 'Al' })),
  uploadProfilePicture: send('profileimage', () => uploadProfilePicture('iVBOR'), { offersRetry: true }),
  deleteAccount: send('user/me$', deleteAccount, { changes: ['auth.isDeletionOpen'] }),
  sendCode: { path: 'me/code', action: () => sendCode('STUDIO') },
  connectToGym: send('importlocation', () => connectToGym(37, 'alex', 'demo-password')),
  triggerImports: { path: 'v3/import$', action: triggerImports },

  // The sign-in has loaded them already.
  loadNumberOfUnreadNotifications: {
    path: 'countunread',
    action: inbox.loadNumberOfUnreadNotifications,
    changes: ['home.unreadNotificationsCount', 'home.unreadMessagesCount', 'home.isUnreadKnown'],
  },
  loadNotifications: load('notification$', inbox.loadNotifications),
  getMyCoaches: load('me/coach$', inbox.getMyCoaches),
  sendPushToken: send('pushtoken', () => inbox.sendPushToken('token')),
  loadConversation: load('conversation', () => loadConversation(3, 0, true)),
  sendMessage: send('conversation', () => sendMessage(3, 'Hi'), { changes: ['social.outgoing'] }),
  deleteMessage: send('privatemessage/message', () => deleteMessage(3, 1)),

  getMeasurepoints: load('measurepoint', measurements.getMeasurepoints),
  loadMeasurement: { path: 'measurement/', action: () => measurements.loadMeasurement(514) },
  sendMeasurements: { path: 'measurement$', readsNothing: true, action: () => measurements.sendMeasurements([], end) },
  getWeight: load('v3/weight', measurements.getWeight),
  getTrainingStats: load('statistic/training', statistics.getTrainingStats),
  getHealthStats: load('statistic/health', statistics.getHealthStats),
  getWeightStats: load('statistic/weight', statistics.getWeightStats),
  loadStatHistory: load('testvalue', () => statistics.loadStatHistory([217])),
  loadSingleStatHistory: { path: 'testvalue', action: () => statistics.loadSingleStatHistory(217, start, end) },
  loadExercisePerActivity: load('statistic/activities', loadExercisePerActivity),
  loadLearningExercisePerActivity: load('torvaneapp/activities', loadLearningExercisePerActivity),
  'a series loader': load('periods', () => getWorkoutsOverTime('week', start, end, '1m')),
  getFendraClassesOverTime: load('statistic/training', () => getFendraClassesOverTime('week', start, end, '1m')),
  getStatisticWeight: load('statistic/weight', () => figures.getStatisticWeight(start, end, '1m')),
  getFormData: load('diarynotation', () => figures.getFormData(start, end, '1m')),

  loadAchievements: load('achievements', gamification.loadAchievements),
  getAvatarParts: load('avatar/parts', gamification.getAvatarParts),
  loadZezoMission: load('mission/current', gamification.loadZezoMission),
  loadXpLog: load('level/log', gamification.loadXpLog),
  loadTutorial: load('tutorial/next', gamification.loadTutorial, { changes: ['home.tutorial'] }),
  finishTutorial: send('complete', () => gamification.finishTutorial(1), { changes: ['home.tutorial'] }),
  getZezoLeaderboard: { path: 'leaderboard', action: () => gamification.getZezoLeaderboard_nostate('xp') },
  getZezoRewards: { path: 'rewards', action: gamification.getZezoRewards_nostate },
  zezoToggleLeaderboard: send('optin', () => gamification.zezoToggleLeaderboard_nostate('xp')),
  resetZezoMission: send('mission/reset', () => gamification.resetZezoMission_noState('a')),
  sendZezoEvent: { path: 'gqlevent', action: () => sendZezoEvent({ event: 'Explore' }) },
  sendZezoOptIn: { path: 'gqlevent', action: () => sendZezoOptIn('a') },
  sendZezoNavigation: send('navigate', () => sendZezoNavigation('shop')),
});
