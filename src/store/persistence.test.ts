import { phone, playEdition } from '@test/device';
import { sandbox } from '@test/sandbox';
import { eventually, signedInStore, startStore } from '@test/store';
import { logout } from './auth/actions';
import { loadUser } from './home/user/actions';

const saved = () => JSON.parse(phone.storage.get('root') ?? '{}');

/** A phone on which the demo member has used the app, which is now closed. */
async function usedPhone() {
  const { user } = (await signedInStore()).getState().home;
  await eventually(() => expect(saved().home.user.id).toBe(user.id));
  return user;
}

test('the member comes back whole, though the saved store holds no token and no password', async () => {
  const user = await usedPhone();
  expect(phone.storage.get('root')).not.toMatch(/access-|refresh-|zezo-|webview-|demo-password/);

  const { auth, home } = (await startStore()).getState();
  expect(auth.isLoggedIn).toBe(true);
  expect(home.user).toEqual(user);
});

test('a request that was under way does not leave its busy flag on', async () => {
  const { dispatch } = await signedInStore();
  await sandbox.rule({ path: 'user/me', delayMs: 5000 });
  void dispatch(loadUser());
  await eventually(() => expect(saved().home.userLoading).toBe(true));

  expect((await startStore()).getState().home.userLoading).toBe(false);
});

test.each([
  ['text that is not JSON', () => '{"auth":', false, undefined],
  ['JSON that is no record', () => 'null', false, undefined],
  ['a damaged home slice', () => JSON.stringify({ ...saved(), home: 'x' }), true, undefined],
  ['a damaged user', () => JSON.stringify({ ...saved(), home: { ...saved().home, user: null } }), true, undefined],
  ['a damaged flag', () => JSON.stringify({ ...saved(), auth: { ...saved().auth, isOnboarding: 'x' } }), true, 1],
])('the app starts from %s with the rest intact', async (_name, damaged, isLoggedIn, userId) => {
  await usedPhone();
  phone.storage.set('root', damaged());

  const { auth, home } = (await startStore()).getState();
  expect(auth).toMatchObject({ isLoggedIn, isOnboarding: false });
  expect(home.user.id).toBe(userId);
  expect(home.user.preferences.reports).toBeDefined();
  expect(phone.keychain.size > 0).toBe(isLoggedIn);
});

test('a sign-out leaves nothing of the member on the phone', async () => {
  const { dispatch } = await signedInStore();
  await dispatch(logout());
  await eventually(() => {
    expect([...phone.keychain]).toEqual([]);
    expect([...phone.storage.values()].join()).not.toMatch(/alex|demo@/i);
  });
});

test('a new build keeps the sign-in alone', async () => {
  await usedPhone();
  phone.buildNumber = '2';
  playEdition('pelno');

  const { auth, home } = (await (await import('@test/store')).startStore()).getState();
  expect(auth.isLoggedIn).toBe(true);
  expect(home.user.id).toBeUndefined();
});
