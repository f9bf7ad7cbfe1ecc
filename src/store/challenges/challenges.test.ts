/*
 * Plays through challenges and the campaign in a signed-in store against a sandboxed service:
 * joining, leaving, choosing activities, marking goals, commenting and paging through lists. Many
 * tests set a rule that drops an answer, fails a request or replaces a body, then dispatch the
 * action and compare the held records, the rows of a list or the requests sent. Reloads that an
 * action starts without awaiting them are polled with `eventually`. The table of `testFaults`
 * covers plain failures for the actions as a group.
 */
import { phone } from '@test/device';
import { testFaults } from '@test/faultTable';
import { sandbox } from '@test/sandbox';
import { eventually, signedInStore } from '@test/store';
import { today } from '@/lib/days';
import { demoChallengeIds as ids } from '../../../sandbox/challenges/demoIds';
import { demoSocialIds } from '../../../sandbox/social/demoIds';
import { loadGroup, setCurrentGroup } from '../groups/group/actions';
import { saveWorkout } from '../logging/saveWorkouts';
import { sendCode } from '../settings/codes/actions';
import type { AppStore } from '../store';
import {
  getChallenge,
  inviteChallenge,
  joinChallenge,
  leaveChallenge,
  refreshChallenge,
  sendComment,
  updateChallengeActivities,
  updateChallengeResult,
} from './actions';
import { campaignChallengeResult, joinCampaignChallenge, leaveCampaignChallenge } from './campaign';
import {
  challengeComments,
  challengeResult,
  challengeSections,
  challengeTeams,
  getActiveCompanyChallenges,
  getCompletedChallenges,
  rowsOf,
  selectRows,
} from './lists';
import { campaignChallenge, getActiveChallenges } from './overview';
import type { ChallengeList } from './reducer';

/**
 * The type parameter ties the rows to the list that was asked for, so results, teams and comments
 * keep their own fields.
 */
const rows = <List extends ChallengeList>(store: AppStore, list: List) => selectRows(list)(store.getState()).rows;
const record = (store: AppStore, id: number) => store.getState().challenges.challenges[id];
/**
 * Undefined while the member is not among the loaded results, which the tests can so tell from a
 * value of 0.
 */
const ownValue = (store: AppStore, id: number) =>
  rows(store, rowsOf.results(id)).find(({ user }) => user.id === store.getState().home.user.id)?.value;

test('joining lets the member into the group, and what they log raises their result', async () => {
  const store = await signedInStore('new@example.com');
  expect(await store.dispatch(joinChallenge(ids.habit))).toBe(true);
  expect(record(store, ids.habit)).toMatchObject({ participant_info: { participating: true, status: 'active' } });
  // The group is made the current one before it is loaded, and its membership shows that joining
  // the challenge also opened the group.
  store.dispatch(setCurrentGroup({ id: demoSocialIds.habit }));
  await store.dispatch(loadGroup(demoSocialIds.habit));
  expect(store.getState().social.group?.is_member).toBe(true);

  const swim = { type: 'cardio', activity: 'Swimming', activity_id: 4, date: today(), duration: 2400 } as const;
  await store.dispatch(challengeResult(ids.habit));
  expect(ownValue(store, ids.habit)).toBe(0);
  await store.dispatch(saveWorkout(swim));
  await store.dispatch(challengeResult(ids.habit));
  // The one workout logged in between raises the value from 0 to 1. The results are loaded again
  // first, because the held rows are a copy from before.
  expect(ownValue(store, ids.habit)).toBe(1);

  await store.dispatch(getActiveChallenges());
  // An array here must match in length too, so the joined challenge is the only active one.
  expect(rows(store, 'active')).toMatchObject([{ id: ids.habit, participants: 4 }]);
  await store.dispatch(leaveChallenge(ids.habit));
  // The record goes as soon as leaving is saved, whereas the lists are reloaded without being
  // awaited, hence the polling below.
  expect(record(store, ids.habit)).toBeUndefined();
  await eventually(() => expect(rows(store, 'active')).toEqual([]));
});

test('the overviews ask for their challenges again when one was left or joined', async () => {
  const store = await signedInStore();
  const shown = () => rows(store, 'activeFavorites').map(({ id }) => id);
  // `reloadLists` asks for the active challenges with and without the favorite flag; only those
  // with it are counted here.
  const loads = async () =>
    (await sandbox.requests('user/me/challenge$')).filter(({ query }) => query.favorite === 'true');
  await store.dispatch(getActiveChallenges(0, true));
  expect(shown()).toContain(ids.journey);
  await store.dispatch(leaveChallenge(ids.journey));
  await eventually(() => expect(shown()).not.toContain(ids.journey));
  await store.dispatch(joinChallenge(ids.habit));
  // One load by the test itself, one after leaving and one after joining.
  await eventually(async () => expect(await loads()).toHaveLength(3));
  // The member may be back at the list already.
  const running = () => rows(store, 'active').map(({ id }) => id);
  await eventually(() => expect(running()).toContain(ids.habit));

  // Another phone may have left it.
  const noAccess = { status: 'error', error: { code: 31 } };
  // Code 31 means no access, which counts as lost just like a challenge that is gone. The `$`
  // limits the rule to the challenge itself and spares the paths below it.
  await sandbox.rule({ path: `v6/challenge/${ids.habit}$`, status: 403, body: noAccess });
  await store.dispatch(refreshChallenge(ids.habit));
  // No polling is needed: the failed refresh takes the challenge out of the held lists itself.
  expect(running()).not.toContain(ids.habit);
});

test('what joining asks for travels along, and the choice can be changed', async () => {
  const store = await signedInStore();
  // Activity ids may be numbers or texts, and both kinds have to keep their type in the query.
  expect(await store.dispatch(joinChallenge(ids.outdoors, today(), [1, 's']))).toBe(true);
  await store.dispatch(updateChallengeActivities(ids.outdoors, [3]));
  // The new choice replaces the earlier one, so neither 1 nor s is left.
  expect(record(store, ids.outdoors)?.participant_info.selected_activities).toEqual({ 3: true });
  const [sent] = await sandbox.requests('/join$');
  expect(sent?.query).toMatchObject({ start_date: today(), activities: '[1,"s"]' });
});

test('when the answer to joining was lost, the last choice of activities counts', async () => {
  const store = await signedInStore();
  // The service carries out the join, but its answer never arrives. The member sees a failure
  // although they take part.
  await sandbox.rule({ method: 'POST', path: '/join$', drop: true, afterwards: true });
  expect(await store.dispatch(joinChallenge(ids.outdoors, today(), [1]))).toBe(false);
  // The second try finds the member already participating. Joining is then not repeated, but the
  // activities must still be sent, or the added 3 would be lost.
  expect(await store.dispatch(joinChallenge(ids.outdoors, today(), [1, 3]))).toBe(true);
  // Loads the record anew, so that the check below reads what the service has stored and not what
  // the app noted by itself.
  await store.dispatch(getChallenge(ids.outdoors));
  expect(record(store, ids.outdoors)?.participant_info.selected_activities).toEqual({ 1: true, 3: true });
});

test('what the member has changed stands, and is no failure, when it cannot be loaded again', async () => {
  const store = await signedInStore();
  // A change can only be noted in a record that is held, so it is loaded before the requests start
  // to fail.
  await store.dispatch(getChallenge(ids.outdoors));
  // Only reading fails, and often enough to outlast repeated tries; joining and choosing still get
  // through.
  await sandbox.rule({ method: 'GET', path: `/challenge/${ids.outdoors}`, times: 9, status: 500 });
  const ownPart = () => record(store, ids.outdoors)?.participant_info;
  expect(await store.dispatch(joinChallenge(ids.outdoors, today(), [1]))).toBe(true);
  expect(ownPart()).toMatchObject({ participating: true, selected_activities: { 1: true } });
  expect(await store.dispatch(updateChallengeActivities(ids.outdoors, [3, 's']))).toBe(true);
  // Matched exactly: the noted choice replaces activity 1 instead of adding to it.
  expect(ownPart()?.selected_activities).toEqual({ 3: true, s: true });

  await store.dispatch(campaignChallenge());
  await sandbox.rule({ method: 'GET', path: 'campaignchallenge', times: 9, status: 500 });
  const takesPart = () => store.getState().challenges.campaignChallenge?.participant_info.participating;
  await store.dispatch(joinCampaignChallenge());
  expect(takesPart()).toBe(true);
  await store.dispatch(leaveCampaignChallenge());
  expect(takesPart()).toBe(false);
  // The changes themselves succeeded, so the failed reloads behind them must stay silent.
  expect(phone.alerts).toEqual([]);
});

test('a code leads into a team, whose division and members have lists of their own', async () => {
  const store = await signedInStore('new@example.com');
  await store.dispatch(getChallenge(ids.spring));
  // Takes the message off the list while checking it: before the code is entered, the challenge is
  // closed to this member.
  expect(phone.alerts.shift()?.message).toBe('You have no access to this challenge');

  await store.dispatch(sendCode('TEAM'));
  // The list is reloaded on its own after the code is accepted, so it may arrive later.
  await eventually(() => expect(rows(store, 'activeFavorites')).toMatchObject([{ title: 'Step into spring' }]));
  await store.dispatch(getChallenge(ids.spring));
  const team = record(store, ids.spring)?.participant_info.stats?.my_team;
  expect(team?.team.name).toBe('Early Birds');

  await Promise.all([challengeSections(ids.spring), challengeTeams(ids.spring)].map(store.dispatch));
  const [division] = rows(store, rowsOf.sections(ids.spring));
  // Loaded after the list of all teams, to show that the division's teams are filed under a key of
  // their own.
  await store.dispatch(challengeTeams(ids.spring, 0, division?.id));
  // Still all five teams; with a shared key the division's shorter list would have taken their
  // place.
  expect(rows(store, rowsOf.teams(ids.spring))).toHaveLength(5);
  expect(rows(store, rowsOf.teams(ids.spring, division?.id)).length).toBeLessThan(4);
});

test('a toplist ends at a hundred, and lists whoever has climbed meanwhile once', async () => {
  const store = await signedInStore();
  await store.dispatch(challengeResult(ids.journey));
  const { rows: held, next } = selectRows(rowsOf.results(ids.journey))(store.getState());
  // The last row of the first page comes again, as happens when someone climbs and pushes the
  // others down, followed by one new member.
  const results = [held[49], { ...held[0], user: { id: 9999, username: 'late' } }];
  await sandbox.rule({ path: '/result$', body: { status: 'ok', result: { results, next_offset: 100 } } });
  await store.dispatch(challengeResult(ids.journey, next ?? 0));
  // The service offers to go on from 100, but the list ends there.
  expect(selectRows(rowsOf.results(ids.journey))(store.getState())).toMatchObject({ next: null });
  // 50 held rows and 2 sent make 51, because the repeated one is not added again.
  expect(rows(store, rowsOf.results(ids.journey))).toHaveLength(51);
});

test('a long list of company challenges goes on with its next page', async () => {
  const store = await signedInStore();
  const challenges = (first: number) => [first, first + 1].map((id) => ({ id, title: `No. ${id}` }));
  // The page names 2 as the next offset; the following page names none.
  await sandbox.rule({ path: '/challenge$', body: { result: { challenges: challenges(1), next_offset: 2 } } });
  await store.dispatch(getActiveCompanyChallenges());
  await sandbox.rule({ path: '/challenge$', body: { result: { challenges: challenges(3) } } });
  await store.dispatch(getActiveCompanyChallenges(2));
  // A load from an offset adds to the rows held, where one from the start would replace them.
  expect(rows(store, 'company').map(({ id }) => id)).toEqual([1, 2, 3, 4]);
});

test('a comment whose answer was lost is posted once, and older ones stay until the next load', async () => {
  const store = await signedInStore();
  // The older comments are loaded first, so that the test can see whether they outlast the
  // sending.
  await store.dispatch(challengeComments(ids.daily));
  // The comment is stored, and only the answer is lost.
  await sandbox.rule({ method: 'POST', path: '/comment$', drop: true, afterwards: true });
  expect(await store.dispatch(sendComment(ids.daily, 'Done & dusted'))).toBe(false);
  // `sendComment` looks for its own text among the stored comments and, having found it, does not
  // post again.
  expect(await store.dispatch(sendComment(ids.daily, 'Done & dusted'))).toBe(true);
  // The new comment stands once, on top of the four older ones, with its ampersand as typed.
  expect(rows(store, rowsOf.comments(ids.daily)).map(({ comment }) => comment)).toEqual([
    'Done & dusted',
    expect.stringMatching('Six weeks'),
    expect.any(String),
    expect.any(String),
    expect.stringMatching('Day one'),
  ]);
});

/**
 * Fills the store before a fault strikes, including the very challenge that several of the cases
 * below act on.
 */
const prepare = (store: AppStore) =>
  Promise.all(
    [getChallenge(ids.daily), getActiveChallenges(), getCompletedChallenges(), campaignChallenge()].map(store.dispatch),
  );
/**
 * The path is part of the campaign's address as well, so one pattern covers every action in the
 * table.
 */
const failing = { path: 'challenge', prepare };
/**
 * For the actions that change something at the service instead of loading a list or record.
 */
const command = { ...failing, readsNothing: true };

testFaults({
  getActiveChallenges: { ...failing, action: () => getActiveChallenges(0, true) },
  getActiveCompanyChallenges: { ...failing, action: getActiveCompanyChallenges },
  getCompletedChallenges: { ...failing, action: getCompletedChallenges },
  getChallenge: { ...failing, action: () => getChallenge(ids.daily) },
  campaignChallenge: { ...failing, action: campaignChallenge },
  campaignChallengeResult: { ...failing, action: campaignChallengeResult },
  leaveChallenge: { ...command, action: () => leaveChallenge(ids.daily), changes: ['challenges.challenges'] },
  inviteChallenge: { ...command, action: () => inviteChallenge(ids.daily, [3]) },
  updateChallengeResult: { ...command, action: () => updateChallengeResult(ids.swim) },
  joinCampaignChallenge: { ...command, action: joinCampaignChallenge },
  leaveCampaignChallenge: { ...command, action: leaveCampaignChallenge },
});

test('a goal that was achieved cannot be achieved again while its reload is awaited', async () => {
  const { dispatch, getState } = await signedInStore();
  await dispatch(getChallenge(ids.swim));
  // Fails only the reading of the challenge. Marking the goal uses another path and succeeds.
  await sandbox.rule({ method: 'GET', path: `challenge/${ids.swim}$`, status: 500 });
  expect(await dispatch(updateChallengeResult(ids.swim))).toBe(true);
  // `updateChallengeResult` does not wait for the reload, so this status can only be the one it
  // noted at once.
  expect(getState().challenges.challenges[ids.swim]?.participant_info.status).toBe('achieved');
});

test('a goal is marked once, also where the service calls it completed', async () => {
  const { dispatch } = await signedInStore();
  // The goal is marked at the service while the member is told of a failure, so they will try
  // again.
  await sandbox.rule({ path: `challenge/${ids.swim}/update`, drop: true, afterwards: true });
  expect(await dispatch(updateChallengeResult(ids.swim))).toBe(false);
  // The status differs from the `achieved` that the app notes itself; `isGoalAchieved` has to
  // accept both.
  const result = { id: ids.swim, participant_info: { participating: true, status: 'completed' } };
  await sandbox.rule({ method: 'GET', path: `challenge/${ids.swim}$`, times: 9, body: { result } });
  expect(await dispatch(updateChallengeResult(ids.swim))).toBe(true);
  // The second try succeeded from what it read alone. Another request would have told the friends
  // twice.
  expect(await sandbox.requests(`challenge/${ids.swim}/update`)).toHaveLength(1);
});

test('an unreadable comment does not pass for the end of the list', async () => {
  const store = await signedInStore();
  // Each comment has the fields a row needs, unlike the bare object that is added below.
  const page = (length: number) => Array.from({ length }, (_, id) => ({ id, comment: '', date: '', user: { id: 3 } }));
  const nextAfter = async (comments: object[]) => {
    await sandbox.rule({ path: '/comment$', body: { result: { comments, last_id: 7 } } });
    await store.dispatch(challengeComments(ids.daily));
    return selectRows(rowsOf.comments(ids.daily))(store.getState()).next;
  };
  // A full page has 20 comments. 19 readable ones and a broken one still fill it, so the list goes
  // on from 7; 19 alone are a short page and end it, although the service sent the same `last_id`.
  expect([await nextAfter([...page(19), {}]), await nextAfter(page(19))]).toEqual([7, null]);
});

test('an equal older comment that moves up to the first page does not pass for one that never arrived', async () => {
  const store = await signedInStore();
  const { id: me } = store.getState().home.user;
  // Written by another member unless told otherwise, so an equal text alone does not make it the
  // member's own.
  const comment = (id: number, userId = 9) => ({ id, comment: 'Done', created_at: '', user: { id: userId } });
  const listing = (comments: object[]) =>
    sandbox.rule({ method: 'GET', path: '/comment$', body: { result: { comments, last_id: null } } });
  await listing([comment(31), comment(30)]);
  // Without `afterwards` the comment is lost on its way and never stored.
  await sandbox.rule({ method: 'POST', path: '/comment$', drop: true });
  expect(await store.dispatch(sendComment(ids.daily, 'Done'))).toBe(false);
  // Comment 30 has gone and the member's own comment 7 moves up. It has the same text, but its id
  // is lower than those listed at the first try, so it cannot be the one just sent.
  await listing([comment(31), comment(7, me)]);
  expect(await store.dispatch(sendComment(ids.daily, 'Done'))).toBe(true);
  // Both tries had to post. Had comment 7 been taken for the lost one, the second would have
  // reported success without sending anything.
  expect(await sandbox.requests('POST .*/comment$')).toHaveLength(2);
});
