/*
 * Tests the app's services from the outside. Each test mounts an edition, plays the phone or the
 * server through app events, reported states and sandbox rules, and then looks at requests, the
 * store, the screen or mocked native modules. Effects come asynchronously, so most checks go
 * through `eventually`. To show that something does not happen, a test has to wait a moment before
 * it looks.
 */
import { mountApp } from '@test/app';
import { reportState } from '@test/appState';
import { onTestEnd } from '@test/cleanup';
import { phone } from '@test/device';
import { sandbox } from '@test/sandbox';
import { eventually } from '@test/store';
import { addNetworkStateListener } from 'expo-network';
import { setBadgeCountAsync } from 'expo-notifications';
import { AppState } from 'react-native';
import { appEvents } from '@/lib/appEvents';

// Jest hoists this above the imports, so the app registers its network listener with the mock, and
// a test can call that listener itself.
jest.mock('expo-network', () => ({ addNetworkStateListener: jest.fn() }));

/**
 * Both states are needed, in this order: `useRootEvents` ignores an `active` that no `background`
 * came before.
 */
const returnToApp = () => {
  reportState('background');
  reportState('active');
};

/**
 * The count is of all matching requests so far, not of new ones, which is why the expected numbers
 * climb within a test.
 */
const expectCalls = (pattern: string, count: number) =>
  eventually(async () => expect(await sandbox.requests(pattern)).toHaveLength(count));

/**
 * The badge shows the sum of the two: 3 notifications and 2 messages give 5.
 */
const unreadAre = (new_notifications_count: number, new_messages_count: number) =>
  sandbox.rule({
    path: 'countunread',
    body: { status: 'ok', result: { new_notifications_count, new_messages_count } },
  });

beforeEach(() => void jest.mocked(AppState.addEventListener).mockClear());

test("the icon's badge follows what is unread, and goes with the member", async () => {
  await unreadAre(3, 2);
  const { store } = await mountApp('pelno', { who: 'demo' });
  await eventually(() => expect(setBadgeCountAsync).toHaveBeenLastCalledWith(5));

  // On Android, 0 would also take away the notifications.
  const { device } = await import('@/platform/device');
  // `BadgeManager` writes when the count is known or the system is iOS. On Android with the
  // request dropped, the store falls to 0 unread, but the badge must stay at 5.
  const android = jest.replaceProperty(device, 'os', 'android');
  await sandbox.rule({ path: 'countunread', drop: true });
  appEvents.emit('reloadUnreadNotifications');
  await eventually(() => expect(store.getState().home.unreadMessagesCount).toBe(0));
  // The store changes before an unwanted badge call could show, so the check waits a little
  // longer.
  await new Promise((resolve) => setTimeout(resolve, 50));
  expect(setBadgeCountAsync).toHaveBeenLastCalledWith(5);
  android.restore();

  await unreadAre(0, 2);
  appEvents.emit('reloadUnreadNotifications');
  await eventually(() => expect(setBadgeCountAsync).toHaveBeenLastCalledWith(2));
  // What the start asks for must not reach into the next test.
  await expectCalls('POST .*v3/import$', 1);

  const { logout } = await import('@/store/signIn/actions');
  await store.dispatch(logout());
  await eventually(() => expect(setBadgeCountAsync).toHaveBeenLastCalledWith(0));
});

test('every return to the app or of the connection counts the unread, but imports run only once in fifteen minutes', async () => {
  // The training tab runs imports of its own, and is not open here.
  const { store } = await mountApp('pelno', { who: 'onboarding' });
  // Waits for `busy` to empty as well, so that the next step does not begin while a load is still
  // under way.
  const settled = async (counts: number) => {
    await expectCalls('countunread', counts);
    await eventually(() => expect(store.getState().busy).toEqual({}));
  };
  // The sign-in and the start have counted too.
  await settled(2);
  // A phone may report its state as the app starts.
  reportState('active');
  // Gives a wrongly started count the time to turn up. The state above came without a
  // `background`, so the number must stay at 2.
  await store.dispatch((await import('@/store/user/actions')).loadUser());
  await settled(2);

  returnToApp();
  await settled(3);
  returnToApp();
  await settled(4);
  // Calls the listener registered last, as the system would when the connection is back. It counts
  // the unread but asks for no import.
  jest.mocked(addNetworkStateListener).mock.calls.at(-1)?.[0]({ isConnected: true });
  await settled(5);
  await expectCalls('POST .*v3/import$', 1);

  // One second more than the pause of 900,000 ms. The inner `Date.now()` still gives the real
  // time, as the spy has no return value of its own yet.
  const clock = jest.spyOn(Date, 'now').mockReturnValue(Date.now() + 901_000);
  returnToApp();
  clock.mockRestore();
  await expectCalls('POST .*v3/import$', 2);
});

// The handler that reloads the diary does not read the payload, so a missing one and one without
// achievements must work alike.
test.each([undefined, '{}'])('a logged activity with the payload %s reloads the diary', async (payload) => {
  // No screen of the diary is open here, so only the event can ask for it.
  await mountApp('pelno', { who: 'onboarding' });
  // Shows that nothing has asked for the diary yet, or the check below would pass without the
  // event.
  await expectCalls('GET .*notation', 0);
  appEvents.emit('activityLogged', payload);
  await eventually(async () => expect((await sandbox.requests('GET .*notation')).length).toBeGreaterThan(0));
});

test('whoever has landed in another time zone gets its clock once nothing is open or under way, and what they had begun', async () => {
  const { store, actions, path } = await mountApp('pelno', { who: 'new' });
  // As the app's own start does.
  (await import('@/platform/timeZone')).noteTimeZone();
  const { reloadAsync } = await import('expo-updates');
  const { noteTimeZone } = await import('@/platform/timeZone');
  const { updateCurrentWorkout } = await import('@/store/logging/currentWorkout');
  const { updateUserPreferences } = await import('@/store/user/account');
  const { beginMessage, sendMessage } = await import('@/store/inbox/chat');
  const { MESSAGE_GIVEN_UP } = await import('@/store/inbox/outgoing');
  // Each thing that holds the restart back is tried alone: it is set up, a return must not reload,
  // and it is cleared before the next.
  const returnInVain = async () => {
    returnToApp();
    await new Promise((resolve) => setTimeout(resolve, 50));
    expect(reloadAsync).not.toHaveBeenCalled();
  };
  onTestEnd(() => {
    phone.timeZone = 'Europe/Stockholm';
  });
  noteTimeZone();
  // Another zone by name, but with the same clock as Stockholm, so it must not cause a restart.
  phone.timeZone = 'Europe/Copenhagen';
  await returnInVain();
  phone.timeZone = 'America/New_York';
  actions.friend({ userId: 3 });
  await eventually(() => expect(path()).toContain('friend'));
  await returnInVain();
  actions.popToTop();
  // The page has to be gone first, or it would go on blocking the restart and hide whether the
  // next obstacle does.
  await eventually(() => expect(path()).not.toContain('friend'));

  // The delay of 300 ms keeps the save under way well past the 50 ms that `returnInVain` waits.
  await sandbox.rule({ method: 'POST', path: 'preferences', delayMs: 300 });
  const saved = store.dispatch(updateUserPreferences({ firstname: 'Al' }));
  await returnInVain();
  await saved;

  await sandbox.rule({ method: 'POST', path: 'conversation', drop: true });
  await store.dispatch(sendMessage(3, 'Written in the air'));
  await returnInVain();
  // A message that was not delivered holds the restart back for as long as it is in `outgoing`, so
  // this one is given up before the draft is tried.
  store.dispatch(MESSAGE_GIVEN_UP({ userId: 3, id: store.getState().social.outgoing[3]?.[0]?.id ?? 0 }));

  store.dispatch(beginMessage(3, { text: 'Begun in the air' }));
  await returnInVain();
  // An empty text without a photo no longer counts as begun.
  store.dispatch(beginMessage(3, { text: '' }));

  store.dispatch(updateCurrentWorkout({ title: 'My draft' }));
  // The check sits inside the reload because of the order it proves: the store must be in storage
  // before the app restarts. The workout draft does not block the restart, as it is saved.
  jest.mocked(reloadAsync).mockImplementation(async () => {
    expect(phone.storage.get('root/training')).toContain('My draft');
  });
  returnToApp();
  await eventually(() => expect(reloadAsync).toHaveBeenCalledTimes(1));
});

test('what was imported is told in an alert', async () => {
  await mountApp('pelno', { who: 'new' });
  // The alert is expected right after the event, without waiting, so the handler has to show it
  // synchronously.
  appEvents.emit('activityImported', '2 workouts imported');
  expect(phone.alerts).toMatchObject([{ message: '2 workouts imported' }]);
});

test('what one member has earned does not show to the next', async () => {
  const { screen } = await mountApp('pelno', { who: 'new' });
  const { endSession } = await import('@/api/session');
  const achievements = [{ ref_id: 1, title: 'First steps', message: 'Your first workout' }];
  appEvents.emit('activityLogged', JSON.stringify({ id: 1, achievements }));
  await screen.findByText('First steps');
  // Ends the session without a full `logout`, which must be enough to take the achievement off the
  // screen.
  endSession();
  await eventually(() => expect(screen.queryByText('First steps')).toBeNull());
});

test("Fendra's app opens although its bookings cannot be restored", async () => {
  // `doMock` is not hoisted, so it has to run before the app is mounted. `Rehydrate` imports this
  // client dynamically, reports the rejection and opens all the same.
  jest.doMock('@/api/graphql/chainClient', () => ({
    client: { hydrated: () => Promise.reject(new Error('Damaged')) },
  }));
  const { screen } = await mountApp('fendra', { who: 'loginLater' });
  await screen.findByRole('tab', { name: 'Online', selected: true }, { timeout: 60_000 });
});
