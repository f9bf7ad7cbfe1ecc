/*
 * Runs the gamification queries and mutations through the Apollo client against the demo data.
 * Each test signs in first, then reads with `ask`; the tests that change something read before and
 * after the mutation to show its effect.
 */
import type { OperationVariables, TypedDocumentNode } from '@apollo/client';
import { signedInStore } from '@test/store';
import { leaderboardId, missionId, pathId, streakId } from '../../../sandbox/gamification/demoIds';
import { initApollo } from '../graphql/apollo';
import { ADD_ZEZO_STREAK, GET_USER_ZEZO_STREAK, REMOVE_ZEZO_STREAK } from './followedStreaks';
import { GET_LEADERBOARD } from './leaderboards';
import { GET_MISSION, GET_MISSION_ITEM, RESET_MISSION } from './missions';

/**
 * The context goes with each operation: `pelno` for the streaks that members follow, `zezo` for
 * missions and leaderboards.
 */
const pelno = { clientName: 'pelno' };
const zezo = { clientName: 'zezo' };

/**
 * "network-only" passes over cached results, so a read after a mutation shows what the service now
 * holds.
 */
const ask = async <Data, V extends OperationVariables>(
  query: TypedDocumentNode<Data, V>,
  variables: V,
  context = zezo,
) => (await initApollo().query<Data>({ query, variables, context, fetchPolicy: 'network-only' })).data;

test('a single mission and a single leaderboard can be read', async () => {
  await signedInStore();
  expect(await ask(GET_MISSION_ITEM, { id: missionId(12) })).toMatchObject({
    mission: { title: 'Forty before summer' },
  });
  expect(await ask(GET_LEADERBOARD, { id: leaderboardId(1) })).toMatchObject({ leaderboard: { id: leaderboardId(1) } });
});

test('a member has one main streak at a time, and none after leaving it', async () => {
  await signedInStore();
  const main = async () => (await ask(GET_USER_ZEZO_STREAK, { userId: 1 }, pelno))?.getUserZezoStreak?.id;
  const id = streakId(1);
  // Streak 2 is the main one at the start. Making streak 1 the main one must replace it, and
  // removing streak 1 must not bring streak 2 back.
  expect(await main()).toBe(streakId(2));
  await initApollo().mutate({ mutation: ADD_ZEZO_STREAK, variables: { streakId: id, master: true }, context: pelno });
  expect(await main()).toBe(id);
  await initApollo().mutate({ mutation: REMOVE_ZEZO_STREAK, variables: { streakId: id }, context: pelno });
  // A null streak turns into undefined through the optional chaining in `main`.
  expect(await main()).toBeUndefined();
});

test('a reset takes the member out of a challenge', async () => {
  const { getState } = await signedInStore();
  const part = async () => (await ask(GET_MISSION, { id: pathId(1) }))?.missionPath?.userState;
  // The member must be in the challenge beforehand, or the null at the end would prove nothing.
  expect(await part()).toBeTruthy();
  const userId = getState().home.user.zezo.zezo_id ?? '';
  await initApollo().mutate({ mutation: RESET_MISSION, variables: { userId, pathId: pathId(1) }, context: zezo });
  expect(await part()).toBeNull();
});
