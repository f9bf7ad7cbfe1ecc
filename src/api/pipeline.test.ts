/*
 * Drives the request pipeline from end to end against the sandbox: encoding, joined reads, damaged
 * replies, time limits and the life of the tokens. Tests start from a store, plant a rule for what
 * the sandbox will answer, make the call, and then look at the result, the store, the keychain or
 * the sandbox's list of requests. A rule has to stand before the call that it is meant for. Failed
 * calls are expected to resolve with `error` set, not to reject.
 */
import { phone, playEdition } from '@test/device';
import { faults } from '@test/SandboxClient';
import { sandbox } from '@test/sandbox';
import { eventually, signedInStore, startStore } from '@test/store';
import { initialLoad } from '@/app/services/initialLoad';
import { logout } from '@/store/signIn/actions';
import { login } from '@/store/signIn/signIn';
import { updateUserPreferences } from '@/store/user/account';
import { loadUser } from '@/store/user/actions';
import { callApi } from './callApi';
import { GetActivitiesService } from './diary/GetActivitiesService';
import { path } from './encoding';
import { refreshOauthToken, refreshOauthTokenIfNeeded } from './refresh';
import { command } from './request';
import { GetFriendsFlowService } from './social/GetFriendsFlowService';
import { clearTokens, heldTokens, saveTokens } from './tokens';
import { UserService } from './user/UserService';

/**
 * The number makes otherwise identical reads differ, so they are not joined, and lets a test tell
 * them from other loads of the user.
 */
const numbered = (number: number) => command('PROBE', 'get', path`v3/user/me`, { params: { number } });
/**
 * Counts renewals only, since a sign-in asks the same address for its tokens.
 */
const refreshes = async () =>
  (await sandbox.requests('oauth/token')).filter(({ query }) => query.grant_type === 'refresh_token');

test('every value is encoded once, wherever it travels', async () => {
  const { dispatch } = await signedInStore();
  const text = '50% "ok" & ö+=';
  await sandbox.rule({ path: 'echo', body: {} });
  // `cut` is half of a surrogate pair, on which `encodeURIComponent` would throw. It has to arrive
  // as the replacement character, U+FFFD.
  const fields = { text, list: [1, 2], absent: undefined, cut: '\uD83D' };
  await callApi(dispatch, command('ECHO', 'post', path`v3/echo/${'a/b?c'}/${'..'}`, { params: fields, form: fields }));

  const [seen] = await sandbox.requests('echo');
  const decoded = { text, list: '[1,2]', cut: '\uFFFD' };
  // A slash or question mark inside a value must not split the path. The dots arrive as
  // `%252E%252E`, because URL parsers read a plain `%2E%2E` as a step up to the parent.
  expect(seen?.path).toBe('/api/v3/echo/a%2Fb%3Fc/%252E%252E');
  // The pipeline adds `culture` to the query but not to the form.
  expect(seen?.query).toEqual({ ...decoded, culture: 'en' });
  expect(seen?.form).toEqual(decoded);
});

test('identical reads in flight are joined, and what is sent twice goes out twice', async () => {
  const { dispatch } = await signedInStore();
  // The delay keeps the first request in flight while the second is made, without which there
  // would be nothing to join.
  await sandbox.rule({ path: 'echo', body: {}, delayMs: 50, times: 9 });
  const twice = async (method: 'get' | 'post') => {
    const call = () => callApi(dispatch, command('ECHO', method, path`v3/echo`, { params: { message: 'haha' } }));
    await Promise.all([call(), call()]);
    return (await sandbox.requests(`${method.toUpperCase()} .*echo`)).length;
  };
  expect(await twice('get')).toBe(1);
  expect(await twice('post')).toBe(2);
});

test('the reload after a save is not answered by a load from before it', async () => {
  const { dispatch, getState } = await signedInStore();
  const before = { result: { user: getState().home.user } };
  // The load starts first and is answered after 500 ms with the old name. If the reload after the
  // save joined it, "Robin" would be lost.
  await sandbox.rule({ method: 'GET', path: 'user/me$', body: before, delayMs: 500 });
  await Promise.all([dispatch(loadUser()), dispatch(updateUserPreferences({ firstname: 'Robin' }))]);
  expect(getState().home.user.firstname).toBe('Robin');
});

test.each(Object.entries({ ...faults, 'a reply without its result': { body: {} } }))(
  '%s gives a result with `error` set',
  async (_name, fault) => {
    const { dispatch } = await signedInStore();
    await sandbox.rule({ path: 'user/me', ...fault });
    expect(await callApi(dispatch, UserService.getUser())).toMatchObject({ type: 'GET_USER_DETAILS', error: true });
  },
);

test('an entry that no screen could read costs only itself', async () => {
  const { dispatch } = await signedInStore();
  const user = { id: 1 };
  const comments = [{ id: 1, user }, { id: 2 }];
  const notation = (data: unknown) => ({ type: 'workout', data });
  // Only the first of the four entries can be kept. Within it the comment without a user goes, and
  // `images`, which is no list, becomes undefined.
  const diarynotations = [notation({ date: '2026-05-20', comments, images: {} }), notation(null), notation({}), null];
  await sandbox.rule({ path: 'diarynotation', body: { result: { diarynotations } } });
  expect(await callApi(dispatch, GetActivitiesService.load())).toMatchObject({
    payload: { result: { diarynotations: [{ data: { comments: [{ id: 1 }], images: undefined } }] } },
  });

  // The second item has no user and is dropped. In the first, `comments: null` and the absent
  // `pepps` both become empty lists.
  const items = [
    { id: 1, type: 'friend', user, object: { comments: null } },
    { id: 2, type: 'friend', object: {} },
  ];
  await sandbox.rule({ path: 'streamitem', body: { result: { items } } });
  expect(await callApi(dispatch, GetFriendsFlowService.load())).toMatchObject({
    payload: { result: { items: [{ id: 1, object: { comments: [], pepps: [] } }] } },
  });
});

test.each([
  [undefined, 30_000],
  ['upload', 120_000],
] as const)('a silent request with the limit %j fails after %d ms, and nobody joins it any more', async (limit, ms) => {
  const { dispatch } = await signedInStore();
  const ask = () => callApi(dispatch, command('SILENT', 'post', path`v3/silent`, { limit }));
  await sandbox.rule({ path: 'silent', delayMs: 5000 });
  const ended = jest.fn();
  // Only the time limits should run on the fake clock. The functions named here stay real, so that
  // promises and pending input and output can still move on.
  jest.useFakeTimers({ doNotFake: ['nextTick', 'queueMicrotask', 'setImmediate'] });
  const silent = ask().finally(ended);
  // Stops one second short of the limit, at 29,000 ms for the default, to show that the request
  // doesn't fail early.
  await jest.advanceTimersByTimeAsync(ms - 1000);
  expect(ended).not.toHaveBeenCalled();
  await jest.advanceTimersByTimeAsync(1000);
  jest.useRealTimers();
  expect(await silent).toMatchObject({ error: true });

  // The same call must now get an answer of its own and not the failure of the earlier one.
  await sandbox.rule({ path: 'silent', body: {} });
  expect(await ask()).toMatchObject({ error: false });
});

test('nothing is sent to a host without encryption', async () => {
  const { dispatch } = await signedInStore();
  const descriptor = UserService.getUser();
  // The address is changed after the descriptor was built, so the check has to take place when
  // `callApi` sends it.
  descriptor.meta.request.url = 'http://api.example.com/v3/user/me';
  expect((await callApi(dispatch, descriptor)).payload).toMatchObject({
    message: expect.stringContaining('encryption'),
  });
});

describe('tokens', () => {
  test('twenty requests that meet a 401 together cause one refresh, and all succeed', async () => {
    const { dispatch } = await signedInStore();
    await sandbox.expireTokens();
    // Some of the refusals arrive only after the refresh is done.
    await sandbox.rule({ path: 'user/me', delayMs: 300, times: 5 });
    // Twenty different numbers make twenty separate requests, all of them with the expired token.
    const results = await Promise.all(Array.from({ length: 20 }, (_, number) => callApi(dispatch, numbered(number))));

    expect(results.filter(({ error }) => error)).toEqual([]);
    expect(await refreshes()).toHaveLength(1);
    // The renewed refresh token must be stored as well as held, or the next start would use an old
    // one.
    expect(phone.keychain.get('REFRESH_TOKEN_KEY')).toBe(heldTokens().refresh_token);
  });

  // The second column tells whether the member stays signed in. Only a refusal of the refresh
  // token itself ends the session. Faults of the network, the server or the app's own credentials
  // say nothing about the member: a plain 400 signs out, a 503 does not.
  test.each([
    ['a refusal', false, { status: 400 }],
    ['a refusal by its OAuth name', false, { status: 400, body: { error: 'invalid_grant' } }],
    ['a refusal inside a 200', false, { body: { status: 'error', error: { code: 5000, message: 'No' } } }],
    ['its OAuth name inside a 200', false, { body: { error: 'invalid_grant' } }],
    ['a refusal of the app', true, { status: 401, body: { error: 'invalid_client' } }],
    ['a firewall’s 403', true, { status: 403, body: '<html>Blocked</html>' }],
    ['a 404', true, { status: 404 }],
    ['a 200 that asks for patience', true, { body: { status: 'error', error: { code: 9, message: 'Busy' } } }],
    ['a 503', true, { status: 503 }],
    ['a 429', true, { status: 429 }],
    ['a cut connection', true, { drop: true }],
    ['a hotel network’s own page', true, faults['a 200 that is not JSON']],
  ])('after %s of the refresh, signed in is %j', async (_name, isLoggedIn, fault) => {
    const { getState } = await signedInStore();
    await sandbox.rule({ path: 'oauth/token', ...fault });
    const refreshed = refreshOauthToken();
    // The result is awaited only where the session lasts. A call whose session has ended may stay
    // pending, as the sign-out test at the end expects.
    if (isLoggedIn) expect(await refreshed).toBe(false);
    await eventually(() =>
      expect([getState().auth.isLoggedIn, phone.keychain.has('ACCESS_TOKEN_KEY')]).toEqual([isLoggedIn, isLoggedIn]),
    );
  });

  test('a token that has run out is renewed before the first calls, which then go out once', async () => {
    const { dispatch } = await signedInStore();
    await sandbox.expireTokens();
    // One millisecond in the past is enough to count as run out.
    await saveTokens({ ...heldTokens(), expire_time: Date.now() - 1 });
    await Promise.all([1, 2, 3].map((number) => callApi(dispatch, numbered(number))));
    // Three requests for three calls show that none went out with the old token and had to be
    // repeated.
    expect((await sandbox.requests('user/me')).filter(({ query }) => query.number)).toHaveLength(3);
    expect(await refreshes()).toHaveLength(1);
  });

  test.each(['earlier', 'and stores a moment later'])('tokens that another tab renews %s are taken', async (when) => {
    const { getState } = await signedInStore();
    // Writes to the keychain alone, as another tab would, so the tokens held in memory are still
    // the old ones. The expiry moves by one to differ from the held value.
    const renew = () => {
      phone.keychain.set('ACCESS_TOKEN_KEY', 'renewed');
      phone.keychain.set('TOKEN_EXPIRE_TIME_KEY', String(Number(heldTokens().expire_time) + 1));
    };
    // The refusal would end the session if the keychain didn't hold newer tokens. In the second
    // case they appear only 300 ms after the start, so a single look right after the refusal could
    // miss them.
    await sandbox.rule({ path: 'oauth/token', status: 400 });
    if (when === 'earlier') renew();
    else setTimeout(renew, 300);
    expect(await refreshOauthToken()).toBe(true);
    expect(heldTokens().access_token).toBe('renewed');
    expect(getState().auth.isLoggedIn).toBe(true);
  });

  test('a start that finds a member but no tokens asks for a sign-in', async () => {
    const { dispatch, getState } = await signedInStore();
    // The store still has its member at this point, and only the tokens are gone.
    await clearTokens();
    await dispatch(initialLoad());
    expect(getState().auth.isLoggedIn).toBe(false);
  });

  test('so does one whose keystore is broken for good', async () => {
    await signedInStore();
    playEdition('pelno');
    const keystore = jest.spyOn(jest.requireMock('expo-secure-store'), 'getItemAsync');
    // Every read is rejected, so trying again cannot help.
    keystore.mockRejectedValue(new Error('Could not decrypt'));
    Object.assign((await import('react-native')).AppState, { currentState: 'active' });
    const app = await import('@test/store');
    const start = await import('@/app/services/initialLoad');
    const { dispatch, getState } = await app.startStore();
    // The restored store still counts as signed in. It is `initialLoad` that finds the tokens
    // unreadable and ends the session.
    expect(getState().auth.isLoggedIn).toBe(true);
    await dispatch(start.initialLoad());
    expect(getState().auth.isLoggedIn).toBe(false);
  });

  test('a token is renewed ahead of time only in its last hour, and only with a refresh token', async () => {
    const { getState } = await signedInStore();
    // The tokens of a new sign-in have more than an hour left, so nothing is sent.
    await refreshOauthTokenIfNeeded();
    expect(await refreshes()).toHaveLength(0);

    // 59 minutes lie just inside the last hour.
    await saveTokens({ ...heldTokens(), expire_time: Date.now() + 59 * 60_000 });
    await refreshOauthTokenIfNeeded();
    expect(await refreshes()).toHaveLength(1);

    // Long expired but without a refresh token, so there is nothing to renew with. The count stays
    // at one and the member stays signed in.
    await saveTokens({ access_token: 'old', expire_time: 1 });
    await refreshOauthTokenIfNeeded();
    expect(await refreshes()).toHaveLength(1);
    expect(getState().auth.isLoggedIn).toBe(true);
  });
});

test('replies that arrive after a sign-out reach neither the store nor the keychain', async () => {
  const { dispatch, getState } = await startStore();
  await dispatch(login('demo@example.com', 'demo-password'));
  const demo = { id: 1, firstname: 'Alex' };
  // The rules come after the sign-in, so they hold back the two calls made below and not those of
  // `login`.
  await sandbox.rule({ path: 'user/me', delayMs: 400, body: { result: { user: demo } } });
  await sandbox.rule({ path: 'oauth/token', delayMs: 400 });
  // Attached with `finally`, so it would notice a failure as well as a success.
  const resumed = jest.fn();
  dispatch(loadUser()).finally(resumed);
  refreshOauthToken().finally(resumed);
  // Two of the four requests belong to the sign-in. The sign-out must wait until the other two
  // have reached the sandbox, or there would be no late replies.
  await eventually(async () => expect(await sandbox.requests('user/me|oauth/token')).toHaveLength(4));

  await dispatch(logout());
  await dispatch(login('new@example.com', 'demo-password'));
  const { access_token } = heldTokens();
  // A status on every request means that the held replies have gone out too. Checking sooner would
  // prove nothing.
  await eventually(async () => expect((await sandbox.requests()).every(({ status }) => status)).toBe(true));
  await sandbox.requests();

  // The calls of the ended session must never settle, since code waiting on them would go on in
  // the session of the next member.
  expect(resumed).not.toHaveBeenCalled();
  expect(getState().home.user.email).toBe('new@example.com');
  // The token is still that of the second sign-in, so the late renewal has not overwritten it.
  expect(phone.keychain.get('ACCESS_TOKEN_KEY')).toBe(access_token);
});
