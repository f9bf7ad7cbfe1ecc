/*
 * Checks what the app writes to the phone and what a later start makes of it. Most tests fill the
 * phone through a signed-in store, alter or inspect the saved texts, then start another store on
 * the same phone and compare. The main text lies under `root`, slices under keys such as
 * `root/home`, and the sign-in also needs the keychain. Writing lags behind the store, so a test
 * must wait for the saved text before it restarts or damages anything.
 */
import { phone, playEdition } from '@test/device';
import { sandbox } from '@test/sandbox';
import { eventually, signedInStore, startStore } from '@test/store';
import { addDays, today } from '@/lib/days';
import { BRP_UPDATE_FILTER } from './booking/brp/reducer';
import { isBusy } from './busy';
import { updateCalendar } from './calendar/calendar';
import { CALENDAR_NOTATIONS_LOADED } from './calendar/reducer';
import { loadActivities } from './diary/lists';
import { SET_MAIN_STREAK_INFO } from './gamification/reducer';
import { setPersonalPreferences } from './gym/actions';
import { SET_LATEST_SYNC } from './me/healthkit/reducer';
import { NEWS_LOADED } from './news/reducer';
import { completeExercise, newWorkoutFormat, putWorkoutTemplateInState } from './player/actions';
import { CODEPUSH_SET_STAGING } from './shell/reducer';
import { logout } from './signIn/actions';
import { VDL_FILTER_CHANGED } from './studio/reducer';
import { loadUser, registerPrivacyDone, userLoading } from './user/actions';
import { USER_LOADED } from './user/reducer';

/**
 * A key that was not written yet reads as an empty record, so a waiting check fails and is tried
 * again.
 */
const read = (key: string) => JSON.parse(phone.storage.get(key) ?? '{}');

/** A phone on which the demo member has used the app, which is now closed. */
async function usedPhone() {
  const store = await signedInStore();
  const { user } = store.getState().home;
  // The unread counts are the last that a sign-in loads.
  await eventually(() => expect(read('root/home')).toMatchObject({ user: { id: user.id }, unreadMessagesCount: 1 }));
  return { ...store, user };
}

// The secrets must be missing from every saved text, yet the second start is signed in, so they
// have to come from elsewhere on the phone.
test('the member comes back whole, though the saved store holds no token and no password', async () => {
  const { user } = await usedPhone();
  expect([...phone.storage.values()].join()).not.toMatch(/access-|refresh-|zezo-|webview-|demo-password/);

  const { auth, home } = (await startStore()).getState();
  expect(auth.isLoggedIn).toBe(true);
  expect(home.user).toEqual(user);
});

// The slow load starts first and ends last. A plain flag would be cleared by the quick one in
// between, while the slow one is still on its way.
test('what is under way counts until the last of it has ended, and not after a restart', async () => {
  const { dispatch, getState } = await usedPhone();
  await sandbox.rule({ path: 'user/me', delayMs: 400 });
  const slow = dispatch(loadUser());
  await dispatch(loadUser(true));
  expect(isBusy(getState(), userLoading)).toBe(true);
  await slow;
  expect(isBusy(getState(), userLoading)).toBe(false);

  // Left running on purpose, so that the restart happens while the first store is still busy.
  void dispatch(loadUser());
  expect(isBusy((await startStore()).getState(), userLoading)).toBe(false);
});

// The last two columns are the expected sign-in and user id. A `root` that is no record costs the
// saved home as well, so the id is undefined, while one that merely lacks its sign-in keeps it. In
// each row the member stays signed in. The damage is given as a function because `read` has
// something to return only after `usedPhone` has filled the phone.
test.each([
  ['a root that is not JSON', 'root', () => '{"auth":', true, undefined],
  ['a root that is no record', 'root', () => 'null', true, undefined],
  ['a root without its sign-in', 'root', () => JSON.stringify({ ...read('root'), auth: null }), true, 1],
  [
    'a damaged flag',
    'root',
    () => JSON.stringify({ ...read('root'), auth: { isLoggedIn: true, isOnboarding: 'x' } }),
    true,
    1,
  ],
  ['a damaged slice', 'root/home', () => '"x"', true, undefined],
  ['a damaged user', 'root/home', () => JSON.stringify({ ...read('root/home'), user: null }), true, undefined],
  ['dates with a gap', 'root/training', () => JSON.stringify({ ...read('root/training'), dates: [null] }), true, 1],
  ['a slice that Android cannot read', 'root/training', () => ' '.repeat(3e6), true, 1],
])('the app starts from %s with the rest intact', async (_name, key, damaged, isLoggedIn, userId) => {
  await usedPhone();
  phone.storage.set(key, damaged());

  const { auth, home, training } = (await startStore()).getState();
  expect(auth).toMatchObject({ isLoggedIn, isOnboarding: false });
  expect(home.user.id).toBe(userId);
  // Holds in the rows that lose the user too: the defaults must fill in, or screens that read the
  // preferences would meet nothing.
  expect(home.user.preferences.reports).toBeDefined();
  expect(training.dates).not.toContain(null);
  // The keychain must agree with the flag, so that a start which counts as signed in still has
  // something to sign in with.
  expect(phone.keychain.size > 0).toBe(isLoggedIn);
});

test('the one text of an older build is read, and split; one that cannot be read leaves the sign-in', async () => {
  const { user } = await usedPhone();
  // Puts the slices back into the one text under `root`, beside the sign-in, as the older build
  // kept them.
  const older = { ...read('root'), home: read('root/home'), training: read('root/training') };
  // Clears the saved texts but leaves the keychain, as an update of the app would find it. The
  // sign-in in the last step rests on that, since the text there is too long to be read.
  const restart = async (root: string) => {
    phone.storage.clear();
    phone.storage.set('root', root);
    return startStore();
  };

  const { dispatch, getState } = await restart(JSON.stringify(older));
  expect(getState().home.user).toEqual(user);
  await dispatch(loadUser());
  // The slices have left `root` for keys of their own, which leaves the sign-in and the version.
  await eventually(() => expect(Object.keys(read('root'))).toEqual(['auth', 'version']));
  expect(read('root/home').user.id).toBe(user.id);

  const { auth } = (await restart(JSON.stringify({ ...older, more: ' '.repeat(3e6) }))).getState();
  expect(auth.isLoggedIn).toBe(true);
});

test('of a diary that was read through, the phone keeps the first rows, and none of their way on', async () => {
  const { dispatch } = await usedPhone();
  const [entry] = (await dispatch(loadActivities())).items;
  if (!entry) throw new Error('The demo member has logged nothing.');
  // Copies of one real entry with ids from 0 to 1999, so the id of a row tells its place.
  const diarynotations = Array.from({ length: 2000 }, (_, id) => ({ ...entry, data: { ...entry.data, id } }));
  await sandbox.rule({ path: 'diarynotation$', body: { result: { diarynotations, next_start: 2000 } } });
  await dispatch(loadActivities());
  await eventually(() => expect(read('root/home').activities).toHaveLength(50));

  const { home } = (await startStore()).getState();
  // The 50 rows kept are ids 0 to 49. The offset of 2000 must not be kept with them, or the next
  // page would skip the rows from 50 on.
  expect([home.activities.at(-1)?.data.id, home.activitiesNextOffset]).toEqual([49, null]);
});

test('a home that would grow too long for Android leaves it the member and their workout in progress', async () => {
  const { dispatch, user } = await usedPhone();
  // Both workouts are opened alike. Only 7 gets a completed exercise below, which makes it one in
  // progress and worth keeping.
  for (const id of [7, 8]) {
    dispatch(
      putWorkoutTemplateInState({ template_id: id, workout_order: [{ type: 'exercise', data: { exercise_id: 1 } }] }),
    );
    dispatch(newWorkoutFormat(id));
  }
  dispatch(completeExercise(7, 0, true, false));
  // A title of 2.4 million characters makes the home too long to be saved whole.
  dispatch(putWorkoutTemplateInState({ template_id: 9, title: 'Long'.repeat(600_000) }));
  // Neither 8, opened but not begun, nor the long template may push out what the member has done.
  await eventually(() => expect(Object.keys(read('root/home').activeWorkouts)).toEqual(['7']));

  const { home } = (await startStore()).getState();
  expect(home.user).toEqual(user);
  expect(Object.keys(home.activeWorkouts)).toEqual(['7']);
});

test('of the calendar, the phone keeps the days around today', async () => {
  const { dispatch } = await usedPhone();
  const [longAgo, yesterday] = [addDays(today(), -30), addDays(today(), -1)];
  for (const date of [longAgo, yesterday]) dispatch(CALENDAR_NOTATIONS_LOADED({ date, calendarNotations: [] }));
  // The day is given as an array so that it is taken as one key. Waiting for yesterday shows that
  // the write has happened; without it, the missing older day below would prove nothing.
  await eventually(() => expect(read('root/training').calendarNotations).toHaveProperty([yesterday]));
  expect(read('root/training').calendarNotations).not.toHaveProperty([longAgo]);
});

test('of the news, the phone keeps the first twenty', async () => {
  const { dispatch } = await usedPhone();
  const item = { title: 'Open on Sunday', content: '', publish_date: today(), images: [], attachments: [] };
  const newsitems = Array.from({ length: 60 }, (_, id) => ({ ...item, id }));
  dispatch(NEWS_LOADED({ offset: 0, news: { newsitems, newsitem_count: 90, next_offset: 60 } }));
  await eventually(() => expect(read('root/news').news.newsitems).toHaveLength(20));
  // With 20 of 60 items kept, the offset of 60 would leave a gap of 40, so it is dropped.
  expect(read('root/news').news.next_offset).toBeNull();
});

test('a sign-out leaves nothing of the member on the phone', async () => {
  const { dispatch } = await usedPhone();
  await dispatch(logout());
  // Checked until it holds, because the phone may be cleared a little after the sign-out has
  // ended.
  await eventually(() => {
    expect([...phone.keychain]).toEqual([]);
    expect([...phone.storage.values()].join()).not.toMatch(/alex|demo@/i);
  });
});

// Fills several slices with one value each, restarts under another build number and expects these
// values back. The rest of the user is not carried over.
test('a new build keeps the sign-in, the units, and what could not be loaded again', async () => {
  const { dispatch, user } = await usedPhone();
  dispatch(putWorkoutTemplateInState({ template_id: 7, title: 'Legs' }));
  dispatch(newWorkoutFormat(7));
  dispatch(SET_LATEST_SYNC('2026-03-10 08:05'));
  dispatch(CODEPUSH_SET_STAGING(true));
  dispatch(SET_MAIN_STREAK_INFO(null));
  dispatch(registerPrivacyDone(5));
  dispatch(USER_LOADED({ user: { ...user, preferences: { ...user.preferences, unit_weight: 'lbs' } } }));
  dispatch(setPersonalPreferences(0, 'WHAT', 2));
  dispatch(BRP_UPDATE_FILTER({ filterType: 'gym', array: [3] }));
  dispatch(VDL_FILTER_CHANGED({ gym: [4] }));
  // The filter was changed last, so once it is saved the earlier changes are expected to be there
  // too.
  await eventually(() => expect(read('root/vdl').filter.gym).toEqual([4]));
  // As the build before has written them.
  const { orders, ...brp } = read('root/brp');
  // The older form has one open payment and a list of claimed orders. The start must turn them
  // into a single list: order 5 becomes doubted, as its end is unknown, and order 6 stays claimed.
  phone.storage.set('root/brp', JSON.stringify({ ...brp, payment: { order: 5 }, claimed: [{ order: 6 }] }));
  phone.buildNumber = '2';
  playEdition('pelno');

  // The helper is imported after the build number and the edition have changed. The `startStore`
  // at the top was bound before that.
  const state = (await (await import('@test/store')).startStore()).getState();
  expect(state).toMatchObject({
    auth: { isLoggedIn: true },
    brp: {
      filter: { gym: [3] },
      orders: [
        { order: 5, state: 'doubted' },
        { order: 6, state: 'claimed' },
      ],
    },
    codepush: { staging: true },
    fendraPersistent: { personalPreferences: { 0: { question: 'WHAT', answer: 2 } } },
    healthkit: { latestSync: '2026-03-10 08:05' },
    home: { activeWorkouts: { 7: { title: 'Legs' } }, challengeConsent: [5], mainStreakInitiated: true },
    vdl: { filter: { gym: [4] } },
  });
  // The weight unit survives, while the unit of length, which was not set here, comes back as
  // null.
  expect(state.home.user).toMatchObject({ preferences: { unit_weight: 'lbs', length: null } });
  // The old id must be gone, so that the member is not taken for loaded.
  expect(state.home.user.id).toBeUndefined();
});

test('the store forgets days that the calendar has left, and templates that were opened long ago', async () => {
  const { dispatch, getState } = await signedInStore();
  const longAgo = addDays(today(), -400);
  dispatch(CALENDAR_NOTATIONS_LOADED({ date: longAgo, calendarNotations: [] }));
  await dispatch(updateCalendar(true));
  expect(getState().training.calendarNotations).not.toHaveProperty(longAgo);

  const exercise = { type: 'exercise', data: { exercise_id: 1 } } as const;
  // Of 40 templates, the first five also get a workout and only 3 gets a completed exercise. The
  // 31 templates left fit the latest 30, from 11 to 40, and number 3, which is kept for its
  // workout in progress. The untouched workouts 1, 2, 4 and 5 go.
  for (let id = 1; id <= 40; id += 1) {
    dispatch(putWorkoutTemplateInState({ template_id: id, workout_order: [exercise] }));
    if (id > 5) continue;
    dispatch(newWorkoutFormat(id));
    if (id === 3) dispatch(completeExercise(id, 0, true, false));
  }
  expect(Object.keys(getState().home.workoutTemplates)).toHaveLength(31);
  expect(Object.keys(getState().home.activeWorkouts)).toEqual(['3']);
});

/** A start before the phone's first unlock, in the background as the system does it, or in front of the member. */
async function startLocked() {
  // Hands back a start that is still waiting. The caller decides whether to unlock the phone
  // before calling `comeToFront`, and `isUntouched` compares the phone with what it held before
  // the start.
  const { dispatch } = await usedPhone();
  dispatch(putWorkoutTemplateInState({ template_id: 7, title: 'Legs' }));
  dispatch(newWorkoutFormat(7));
  // The workout must be saved before the copy is taken, or a late write would look like damage
  // done by the locked start.
  await eventually(() => expect(read('root/home').activeWorkouts[7]).toBeDefined());
  const kept = () => JSON.stringify([[...phone.keychain], [...phone.storage]]);
  const before = kept();
  // Locked after the copy, since the first store still had to write.
  phone.isLocked = true;
  playEdition('pelno');
  const { AppState } = await import('react-native');
  Object.assign(AppState, { currentState: 'background' });
  const app = await import('@test/store');
  // Some modules listen from the first moment on. The start does so once it has found that it can't read.
  jest.mocked(AppState.addEventListener).mockClear();
  // Not awaited here: the start stays open until the app comes to the front, so waiting for it
  // would hang.
  const start = app.startStore();
  await eventually(() => expect(AppState.addEventListener).toHaveBeenCalled());
  // A start that cannot read must not write either, as its empty state would replace the member's
  // data.
  expect(kept()).toBe(before);
  // Tells every listener added since the mock was cleared, because the waiting start is among
  // them.
  const comeToFront = () =>
    jest.mocked(AppState.addEventListener).mock.calls.forEach(([, report]) => {
      report('active');
    });
  return { start, comeToFront, isUntouched: () => kept() === before };
}

// Unlocked before the app comes to the front, so the second attempt to read finds both the sign-in
// and the workout.
test('a start on a phone that was not unlocked yet reads all once the app comes to the front', async () => {
  const { start, comeToFront } = await startLocked();
  phone.isLocked = false;
  comeToFront();
  const { auth, home } = (await start).getState();
  expect([auth.isLoggedIn, home.activeWorkouts[7]?.title]).toEqual([true, 'Legs']);
});

// The phone stays locked when the app comes to the front, so the start ends signed out with the
// saved data unread. A failed sign-in must leave that data alone, as it may be readable later. A
// successful one writes the new member over it.
test('what can still not be read then stays, until a new sign-in replaces it', async () => {
  const { start, comeToFront, isUntouched } = await startLocked();
  comeToFront();
  const { dispatch, getState } = await start;
  expect(getState().auth.isLoggedIn).toBe(false);
  const { login } = await import('./signIn/signIn');
  await dispatch(login('demo@example.com', 'wrong'));
  expect(isUntouched()).toBe(true);

  await dispatch(login('new@example.com', 'demo-password'));
  const { user } = getState().home;
  await eventually(() => expect(read('root/home')).toMatchObject({ user: { id: user.id }, activeWorkouts: {} }));
  // Undoes the lock that `startLocked` has set on the shared phone.
  phone.isLocked = false;
});
