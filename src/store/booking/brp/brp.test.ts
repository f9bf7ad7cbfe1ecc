/*
 * Tests how credentials for the booking system are fetched, kept, renewed and dropped, and how the
 * class filter changes. A thunk asks the sandbox, the reducer holds the reply, and the tests read
 * it back from the state or through `getBrpAccess`. Tests that call `playEdition` import the
 * store, the api and the reducer again after it, and have to use those instead of the ones at the
 * top.
 */
import { phone, playEdition } from '@test/device';
import { sandbox } from '@test/sandbox';
import { eventually, signedInStore, startStore } from '@test/store';
import { apiHost } from '@/api/apiHost';
import { connectToGym } from '../../me/imports/actions';
import { logout } from '../../signIn/actions';
import { getBrpCredentials, updateBrpCredentialsIfNeeded } from './credentials';
import { setInstructors, setWorkoutTypes, updateFilterAdd, updateFilterClear, updateFilterRemove } from './filter';
import { BRP_UPDATE_USER } from './reducer';

/**
 * A negative number gives a time already past.
 */
const minutesAhead = (minutes: number) => new Date(Date.now() + minutes * 60_000).toISOString();
/**
 * The paths asked for so far, in order, which show both how many fetches were made and through
 * which connection.
 */
const asked = async () => (await sandbox.requests('brptoken')).map(({ path }) => path);

test('credentials are fetched when there are none or they have run out, and a failed fetch keeps what is held', async () => {
  const { dispatch, getState } = await signedInStore();
  await dispatch(updateBrpCredentialsIfNeeded('brekkoid'));
  expect(getState().brp).toMatchObject({ userId: 7001, token: expect.stringContaining('brp-') });

  // Puts in credentials with the token 'old', so a token containing "brp-" afterwards proves that
  // a fetch took place.
  const hold = (expire_date: string) =>
    dispatch(BRP_UPDATE_USER({ brpData: { customer_id: '7001', access_token: 'old', expire_date } }));
  // An end one minute ahead keeps the old token, and so does one that cannot be read, since an
  // invalid date is not before now. Only the end one minute past leads to a fetch.
  for (const [expires, token] of [
    [minutesAhead(1), 'old'],
    ['some day', 'old'],
    [minutesAhead(-1), expect.stringContaining('brp-')],
  ]) {
    hold(expires);
    await dispatch(updateBrpCredentialsIfNeeded('brekkoid'));
    expect(getState().brp.token).toEqual(token);
  }

  const { brp } = getState();
  await dispatch(getBrpCredentials(12));
  // `toBe` asks for the very same object, so a failed fetch may not even rebuild the state with
  // equal values.
  expect(getState().brp).toBe(brp);
  // Four calls of the updater made two requests: one with no token held, one with its end past.
  // The third request is the failed one, and a number takes another path than a name.
  expect(await asked()).toEqual([
    '/api/v3/brekkoid/brptoken',
    '/api/v3/brekkoid/brptoken',
    '/api/v3/importlocation/12/brptoken',
  ]);
});

test('a connected gym hands over credentials, whose token stands in the keychain alone and goes at the sign-out', async () => {
  const { dispatch, getState } = await signedInStore();
  expect(await dispatch(connectToGym(37, 'me', 'demo-password'))).toBe(true);
  const { userId, token, tokenExpires } = getState().brp;
  expect(await apiHost().getBrpAccess()).toEqual({ token, customerId: 7001 });
  // The keychain may be written later than the state changes, hence the wait.
  await eventually(() => expect([...phone.keychain.values()]).toContain(token));
  expect([...phone.storage.values()].join()).not.toContain(token);

  // A second store stands for the next start of the app, and has to find the credentials in what
  // the phone kept.
  const next = await startStore();
  expect(next.getState().brp).toMatchObject({ userId, token, tokenExpires });
  next.dispatch(updateFilterAdd('gym', 5));
  await next.dispatch(logout());
  // The sign-out empties the credentials but keeps the filter, so the state as a whole must not be
  // reset.
  expect(next.getState().brp).toMatchObject({ userId: null, token: null, tokenExpires: null, filter: { gym: [5] } });
  await eventually(() => expect([...phone.keychain]).toEqual([]));
});

test('the filter holds each choice once, and knows instructors by their id', async () => {
  const { dispatch, getState } = await startStore();
  const ebba = { id: 1, name: 'Ebba' };
  const filter = () => getState().brp.filter;
  dispatch(setInstructors([ebba]));
  dispatch(setWorkoutTypes(['Yoga']));
  // 5 is added twice and held once, which gives [5, 7].
  for (const gym of [5, 5, 7]) dispatch(updateFilterAdd('gym', gym));
  dispatch(updateFilterAdd('workoutType', 'Yoga'));
  dispatch(updateFilterAdd('instructor', ebba));
  // The same id under a new name is no second choice, and the one held first stays: still Ebba,
  // not Ebba H.
  dispatch(updateFilterAdd('instructor', { ...ebba, name: 'Ebba H' }));
  expect(filter()).toEqual({ gym: [5, 7], workoutType: ['Yoga'], instructor: [ebba] });

  // Removal also goes by id, so the empty name does not matter. Gym 9 was not chosen, and removing
  // it changes nothing.
  dispatch(updateFilterRemove('instructor', { id: 1, name: '' }));
  dispatch(updateFilterRemove('gym', 9));
  dispatch(updateFilterClear('workoutType'));
  expect(filter()).toEqual({ gym: [5, 7], workoutType: [], instructor: [] });
  // Without a kind the choices of all kinds go, but the lists to choose from stay.
  dispatch(updateFilterClear());
  expect(getState().brp).toMatchObject({ filter: { gym: [] }, workoutTypes: ['Yoga'], instructors: [ebba] });
});

test("Brekko's members get credentials with their sign-in, and new ones before a call that needs them", async () => {
  playEdition('brekko');
  const { signedInStore } = await import('@test/store');
  const { apiHost } = await import('@/api/apiHost');
  const { BRP_UPDATE_USER } = await import('./reducer');
  const { dispatch, getState } = await signedInStore();
  await eventually(() => expect(getState().brp.userId).toBe(7001));

  const brpData = { customer_id: 7001, access_token: 'old', expire_date: minutesAhead(-1) };
  dispatch(BRP_UPDATE_USER({ brpData }));
  // Both calls find the token run out at the same moment, and must come back with the same renewed
  // access.
  const access = await Promise.all([apiHost().getBrpAccess(), apiHost().getBrpAccess()]);
  expect(access[0]).toEqual({ customerId: 7001, token: expect.stringContaining('brp-') });
  expect(access[1]).toEqual(access[0]);
  expect(await asked()).toHaveLength(2);
});

test('where the edition has a gym of its own, credentials that have run out are renewed by its connection', async () => {
  playEdition('sorvik');
  const { signedInStore } = await import('@test/store');
  const { apiHost } = await import('@/api/apiHost');
  const { connectToGym } = await import('../../me/imports/actions');
  const { BRP_UPDATE_USER } = await import('./reducer');
  const { dispatch } = await signedInStore();
  await dispatch(connectToGym(37, 'me', 'demo-password'));
  const brpData = { customer_id: 7001, access_token: 'old', expire_date: minutesAhead(-1) };
  dispatch(BRP_UPDATE_USER({ brpData }));
  // The edition's `gymId` is 37, the connection made above, and the renewal goes through it.
  expect(await apiHost().getBrpAccess()).toEqual({ customerId: 7001, token: expect.stringContaining('brp-') });
});
