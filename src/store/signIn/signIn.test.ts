/*
 * Tests signing in and up through the real thunks and a store, against a sandbox that plays the
 * service and a fake phone that records alerts, keychain and storage. Rules given to the sandbox
 * delay, refuse or drop a reply. The later tests mix fake and real time to see how overlapping
 * attempts, the watchdog and late answers get along.
 */
import { phone, playEdition } from '@test/device';
import { sandbox } from '@test/sandbox';
import { eventually, startStore } from '@test/store';
import { strings } from '@/i18n/strings';
import { loadUser } from '../user/actions';
import { resetLoggingInState } from './actions';
import { login } from './signIn';
import { register, registerWithApple } from './signUp';

// Answers at once with a fixed token and no name, so the Apple sign-up needs no system dialog.
jest.mock('expo-apple-authentication', () => ({
  AppleAuthenticationScope: {},
  signInAsync: async () => ({ identityToken: 'apple-token', fullName: null }),
}));

const signIn = () => login('demo@example.com', 'demo-password');
const refusal = (code: number) => ({ status: 400, body: { status: 'error', error: { code } } });

test('a sign-in stores the tokens, loads the user and counts the unread', async () => {
  const { dispatch, getState } = await startStore();
  expect(await dispatch(signIn())).toBe(true);

  const [token, user] = await sandbox.requests();
  expect(token?.query).toMatchObject({
    grant_type: 'password',
    username: 'demo@example.com',
    client_id: 'sandbox-ios',
  });
  // The user request must carry the token that is in the keychain, so the tokens have to be saved
  // before the user is loaded.
  expect(user?.headers.authorization).toBe(`Bearer ${phone.keychain.get('ACCESS_TOKEN_KEY')}`);
  expect(user?.query).toEqual({ stats: 'true', enable_gamification: 'true', culture: 'en' });
  expect(getState().home.user.firstname).toBe('Alex');
  expect(await sandbox.requests('countunread')).toHaveLength(1);
});

// Each row gives a reply, the text it must show and the number of buttons. 5012 has two, sign up
// and cancel. 77 is in no table, and the empty body is a success without tokens, so both end in
// the general failure.
test.each([
  [refusal(5002), 'start.errors.5002', 1],
  [refusal(2226), 'vdl.errors.5010', 1],
  [refusal(5012), 'vdl.errors.5012', 2],
  [refusal(77), 'connection_error', 1],
  [{ body: {} }, 'connection_error', 1],
] as const)('the reply %j shows %s and signs nobody in', async (reply, text, buttons) => {
  const { dispatch, getState } = await startStore();
  await sandbox.rule({ path: 'oauth/token', ...reply });
  expect(await dispatch(signIn())).toBe(false);

  expect(phone.alerts.map((alert) => [alert.message, alert.buttons.length])).toEqual([[strings(text).trim(), buttons]]);
  expect(getState().auth).toMatchObject({ isLoggedIn: false, isLoggingIn: false });
});

test.each([
  ['e-mail', 'tove@example.com', register('tove@example.com', 'demo-password')],
  ['Apple', 'robin@relay.example.com', registerWithApple()],
])('a sign-up by %s brings the member too, with the game on', async (_way, email, signUp) => {
  const { dispatch, getState } = await startStore();
  expect(await dispatch(signUp)).toBe(true);
  expect(getState().home.user).toMatchObject({ email, zezo: { gamified: true } });
  expect(getState().auth).toMatchObject({ isLoggedIn: true, isStranger: false });
});

test('when the load after a sign-up fails, the next one turns the game on', async () => {
  const { dispatch, getState } = await startStore();
  await sandbox.rule({ path: 'user/me$', status: 500 });
  // Still true: the account exists and the tokens are there, so a failed user load does not fail
  // the sign-up.
  expect(await dispatch(register('tove@example.com', 'demo-password'))).toBe(true);
  await dispatch(loadUser());
  expect(getState().home.user).toMatchObject({ email: 'tove@example.com', zezo: { gamified: true } });
});

test('a sign-up whose answer was lost opens the account at the next try', async () => {
  const { dispatch, getState } = await startStore();
  await sandbox.rule({ path: 'user/register', drop: true, afterwards: true });
  const signUp = register('tove@example.com', 'demo-password');
  expect(await dispatch(signUp)).toBe(false);
  // Another password must not open the account that the lost answer left behind; the first one
  // does, on the next line.
  expect(await dispatch(register('tove@example.com', 'another-password'))).toBe(false);
  expect(await dispatch(signUp)).toBe(true);
  expect(getState().auth).toMatchObject({ isLoggedIn: true, isOnboarding: true });
});

describe('after fifteen silent seconds', () => {
  // Leaves a sign-in without an answer until the watchdog has spoken, and returns the store with
  // the reply still to come. The fake clock jumps 15 seconds, but the sandbox's 1.5 seconds of
  // delay pass in real time, so the reply arrives after the alert.
  async function stalledSignIn(reply: object, silentMs = 15_000) {
    const store = await startStore();
    await sandbox.rule({ path: 'oauth/token', delayMs: 1500, ...reply });
    // These stay real so that promises and network work go on while the timers are faked.
    jest.useFakeTimers({ doNotFake: ['nextTick', 'queueMicrotask', 'setImmediate'] });
    void store.dispatch(signIn());
    await jest.advanceTimersByTimeAsync(silentMs);
    jest.useRealTimers();
    expect(store.getState().auth.isLoggingIn).toBe(false);
    expect(phone.alerts).toHaveLength(1);
    await eventually(async () => expect(await sandbox.requests()).toHaveLength(1));
    return store;
  }

  test('a late success still signs in', async () => {
    const { getState } = await stalledSignIn({});
    await eventually(() => expect(getState().home.user.id).toBe(1));
  });

  // By 30 seconds the request itself has given up too. That failure has no code and the member has
  // been told, so it is swallowed and the helper still counts one alert.
  test('the member is not told a second time when the request gives up', () => stalledSignIn({}, 30_000));

  // The first attempt fails when the second has already signed in. Its promise then never settles,
  // so no failure is dispatched and no second alert appears.
  test('a second try goes out by itself, and the late failure of the first does not undo it', async () => {
    const { dispatch, getState } = await stalledSignIn({ status: 500 });
    expect(await dispatch(signIn())).toBe(true);
    await eventually(async () => expect((await sandbox.requests())[0]?.status).toBe(500));
    await sandbox.requests();

    expect(getState().auth.isLoggedIn).toBe(true);
    expect(phone.alerts).toHaveLength(1);
  });
});

test('an attempt that was given up neither fails nor times out the next one', async () => {
  const { dispatch, getState } = await startStore();
  await sandbox.rule({ path: 'oauth/token', delayMs: 300, ...refusal(5002) });
  await sandbox.rule({ path: 'oauth/token', delayMs: 1500 });
  void dispatch(login('old@example.com', 'typo'));
  // Ends the loading state only. The first request goes on, and its refusal 5002 comes when it is
  // no longer the newest attempt, so it stays silent.
  dispatch(resetLoggingInState());
  jest.useFakeTimers({ doNotFake: ['nextTick', 'queueMicrotask', 'setImmediate'] });
  await jest.advanceTimersByTimeAsync(10_000);
  const second = dispatch(signIn());
  // The clock now stands at 16 seconds: past the 15 of the first attempt's watchdog, but only 6
  // into the second's. The first timer must see that it is not the newest and leave the second
  // attempt loading.
  await jest.advanceTimersByTimeAsync(6000);
  jest.useRealTimers();
  expect(getState().auth.isLoggingIn).toBe(true);
  expect(await second).toBe(true);
  expect(phone.alerts).toEqual([]);
});

test("on Brekko's phones, the pages of the sign-in know nobody after a sign-out", async () => {
  playEdition('brekko');
  // Imported here because the imports at the top ran before the edition was set.
  const { signedInStore } = await import('@test/store');
  const { logout } = await import('./actions');
  await (await signedInStore()).dispatch(logout());
  expect(phone.storage.get('webPagesKeepNothing')).toBe('true');
});
