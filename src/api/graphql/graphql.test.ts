/*
 * Checks the GraphQL clients against the sandbox server: which endpoint a client name reaches, how
 * refused tokens are renewed, which faulty answers count as failures, and what the caches keep
 * apart or forget. A test signs in first, because the clients take their tokens from the session,
 * and then sets rules in the sandbox for the answers it needs. The sandbox's record of requests
 * shows how often a token was really fetched.
 */
import { gql } from '@apollo/client';
import { sandbox } from '@test/sandbox';
import { signedInStore } from '@test/store';
import { logout } from '@/store/signIn/actions';
import { GET_USER_ZEZO_STREAK } from '../gamification/followedStreaks';
import { getSocketTicket } from '../gamification/liveSocket';
import { serverCache } from '../serverCache';
import { initApollo } from './apollo';
import { BrpGraphqlClient } from './BrpGraphqlClient';

const query = gql`{ service }`;
/**
 * Goes to the network even when the cache holds an answer, since a cached one would hide which
 * endpoint replied.
 */
const ask = async (clientName?: string) =>
  (await initApollo().query<{ service: string }>({ query, context: { clientName }, fetchPolicy: 'network-only' })).data
    ?.service;

test.each([
  ['pelno', 'pelno'],
  ['zezo', 'zezo'],
  [undefined, 'chain'],
])('the client name %j reaches the %s endpoint with a token that it takes', async (clientName, service) => {
  await signedInStore();
  expect(await ask(clientName)).toBe(service);
});

test('a token that was ended is renewed once, and what it was refused for is sent again', async () => {
  await signedInStore();
  await sandbox.expireTokens();
  expect(await ask()).toBe('chain');
  // One of the two belongs to the sign-in, which leaves a single renewal.
  expect(await sandbox.requests('oauth/token')).toHaveLength(2);

  const errors = [{ message: 'No', errorType: 'UnauthorizedException' }];
  // Refuses the first try and the one after the renewal alike, so the error has to reach the
  // caller instead of starting another round.
  await sandbox.rule({ path: 'graphql/pelno', body: { errors }, times: 2 });
  await expect(ask('pelno')).rejects.toThrow('No');
});

test('a gamification token that has run out is fetched with the user, once for all that it was refused for', async () => {
  await signedInStore();
  await sandbox.expireTokens();
  // The two questions take different routes, one through Apollo and one through `askBriefly`, and
  // both meet the same refusal at once.
  expect(await Promise.all([ask('zezo'), getSocketTicket()])).toEqual(['zezo', expect.any(String)]);
  // Counts only the requests that were answered: one for the sign-in and one for the new token.
  // Fetching it separately for each question would make three.
  expect((await sandbox.requests('user/me$')).filter(({ status }) => status === 200)).toHaveLength(2);

  // `renewAfter` takes an error for a gamification refusal only with both this code and a service
  // name that contains "zezo".
  const errors = [{ message: 'No', extensions: { serviceName: 'zezo-api', code: 'UNAUTHORIZED' } }];
  await sandbox.rule({ path: 'graphql/zezo', body: { errors } });
  await expect(ask('zezo')).rejects.toThrow();
});

test('an answer without data is a failure', async () => {
  await signedInStore();
  // None of these is an object with fields. The empty list is the subtle case, as JavaScript calls
  // it an object too.
  for (const data of ['', [], 0]) {
    await sandbox.rule({ path: 'graphql/pelno', body: { data } });
    await expect(ask('pelno')).rejects.toThrow();
  }
});

test('an entry that the service could not work out costs a query only itself, and a change everything', async () => {
  await signedInStore();
  const errors = [{ message: 'No title', path: ['leaderboards', 'items', 0] }];
  const answer = async (data: object) => {
    await sandbox.rule({ path: 'graphql/zezo', body: { data, errors } });
    return initApollo().query({
      query: gql`{ leaderboards { season { id } items { id } } }`,
      context: { clientName: 'zezo' },
      fetchPolicy: 'network-only',
    });
  };
  const items = [null, { id: 'b', __typename: 'Leaderboard' }];
  const page = { items, season: null, __typename: 'LeaderboardPage' };
  // The error explains the null at index 0, so that entry drops out and "b" remains. `season` is
  // null as well but is a plain field, not a list entry, and stays.
  expect((await answer({ leaderboards: page })).data).toEqual({ leaderboards: { ...page, items: items.slice(1) } });
  // With the whole field or the whole list null, nothing usable is left, and an empty page would
  // pass a failure off as "there are none".
  await expect(answer({ leaderboards: null })).rejects.toThrow('No title');
  await expect(answer({ leaderboards: { ...page, items: null } })).rejects.toThrow('No title');

  // The data are complete here, yet the error beside them must still fail a mutation.
  await sandbox.rule({ path: 'graphql/zezo', body: { data: { join: { id: 'b' } }, errors } });
  const mutation = gql`mutation { join { id } }`;
  await expect(initApollo().mutate({ mutation, context: { clientName: 'zezo' } })).rejects.toThrow('No title');
});

test('records of two members never share one place in the cache', async () => {
  await signedInStore();
  const streakOf = async (userId: number, streak: number) => {
    const userState = { isRetained: true, progress: 1, streak, __typename: 'StreakState' };
    // Both members' streaks have the type "Streak" and the id "daily". A cache that files records
    // by type and id would let the second answer overwrite the first, and member 1 would read 31
    // instead of 4.
    const getUserZezoStreak = { id: 'daily', amount: 1, description: '', title: '', userState, __typename: 'Streak' };
    await sandbox.rule({ path: 'graphql/pelno', body: { data: { getUserZezoStreak } } });
    await initApollo().query({ query: GET_USER_ZEZO_STREAK, variables: { userId }, context: { clientName: 'pelno' } });
  };
  await streakOf(1, 4);
  await streakOf(2, 31);
  const held = initApollo().readQuery({ query: GET_USER_ZEZO_STREAK, variables: { userId: 1 } });
  expect(held?.getUserZezoStreak?.userState?.streak).toBe(4);
});

test('the booking front gives its data without gaps, and fails on GraphQL errors', async () => {
  await signedInStore();
  // The first answer has a gap in the inner list and one in the outer, and both must go. The
  // second has data as well as errors, and the errors decide.
  await sandbox.rule({ path: 'brp_graphql', body: { data: { classes: [{ staff: [null, 'Ada'] }, null] } } });
  await sandbox.rule({ path: 'brp_graphql', body: { data: { classes: [] }, errors: [{ message: 'No' }] } });
  expect(await BrpGraphqlClient.request('{ classes }')).toEqual({ classes: [{ staff: ['Ada'] }] });
  await expect(BrpGraphqlClient.request('{ classes }')).rejects.toThrow();
});

test('a sign-out empties every cache', async () => {
  const { dispatch } = await signedInStore();
  const { client } = await import('./chainClient');
  // The chain's client first restores its saved cache. Waiting for that keeps the restore from
  // running into the query.
  await Promise.all([ask('pelno'), client.hydrated().then(() => client.query({ query }))]);
  serverCache.setQueryData(['classes'], ['Spinning']);
  // A function, so that `initApollo` is called anew after the sign-out, when it gives the next
  // member's client.
  const held = () => [
    initApollo().readQuery({ query }),
    client.readQuery({ query }),
    serverCache.getQueryData(['classes']),
  ];
  // Shows that all three were filled before the sign-out; without this, finding them empty
  // afterwards would prove nothing.
  expect(held().filter(Boolean)).toHaveLength(3);

  await dispatch(logout());
  expect(held().filter(Boolean)).toEqual([]);
});
