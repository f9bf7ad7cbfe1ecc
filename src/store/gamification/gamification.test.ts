/*
 * Runs gamification thunks against the sandbox and checks the state they leave and the requests
 * that were sent.
 */
import { sandbox } from '@test/sandbox';
import { signedInStore } from '@test/store';
import { leaderboardId } from '../../../sandbox/gamification/demoIds';
import { finishTutorial, getZezoLeaderboard_nostate, loadTutorial, zezoToggleLeaderboard_nostate } from './actions';
import { sendZezoEvent, sendZezoStatsView } from './events';

test('finishing a tutorial brings the next, and none after the last', async () => {
  const { dispatch, getState } = await signedInStore();
  await dispatch(loadTutorial());
  await dispatch(finishTutorial(1));
  // The reload within `finishTutorial` has already stored the next one, so no separate load is
  // needed: 1 leads to 2, and 2 to null.
  expect(getState().home.tutorial).toMatchObject({ id: 2 });
  await dispatch(finishTutorial(2));
  expect(getState().home.tutorial).toBeNull();
});

test('joining a leaderboard shows in its first hundred rows', async () => {
  const { dispatch } = await signedInStore();
  await dispatch(zezoToggleLeaderboard_nostate(leaderboardId(1)));
  const reply = await dispatch(getZezoLeaderboard_nostate(leaderboardId(1)));
  expect(reply?.data.leaderboard.currentSeason).toMatchObject({ userState: { optIn: true } });
  // The call gave neither limit nor offset, so 100 and 0 are defaults filled in on the way.
  expect(await sandbox.requests('gqlleaderboard')).toMatchObject([{ query: { limit: '100', offset: '0' } }]);
});

test("an event's name is encoded once, and the body of the statistics event twice", async () => {
  const { dispatch } = await signedInStore();
  expect(await dispatch(sendZezoEvent({ event: 'a&b=c' }))).toBe(true);
  await dispatch(sendZezoStatsView());
  // The values are seen after one decoding, so the event's name reads as typed while the
  // statistics body still carries its second encoding.
  expect(await sandbox.requests('zezo/(gql)?event')).toMatchObject([
    { form: { event: 'a&b=c', json_body: '{}' } },
    { status: 200, query: { json_body: '%7B%22type%22%3A%20%22userstats%22%7D' } },
  ]);
});
