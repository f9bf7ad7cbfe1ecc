/*
 * Builds the rows for the challenge pages. Where an id is enough, a row takes it from
 * `demoChallengeIds`; where the page wants a whole record, the row's function calls
 * `loadChallenge`, which fetches it through the store it is given. `toplist` and `details` supply
 * the shared part of a row, and the row that spreads them adds its own `name` and `shows`. Loading
 * happens when a row's function is called, not while the table is built.
 */
import { createElement } from 'react';
import type { ChallengeRecord } from '@/api/challenges/records';
import { demoChallengeIds } from '../../sandbox/challenges/demoIds';
import type { TourRow, TourStore } from '../types';

const { daily, habit, journey, outdoors, swim, winter } = demoChallengeIds;

/**
 * Without an id this loads `journey`, which is what the toplist, team and map rows rely on.
 * Callers get a record or a rejected promise, so they need no check of their own.
 */
async function loadChallenge({ dispatch }: TourStore, id: number = journey): Promise<ChallengeRecord> {
  const challenge = await dispatch((await import('@/store/challenges/actions')).getChallenge(id));
  // Stopping here names the missing id, which is easier to trace than a page that fails later on
  // an absent challenge.
  if (!challenge) throw new Error(`The sandbox has no challenge ${id}.`);
  return challenge;
}

/**
 * Returns part of a row to be spread. `as const` keeps `edition` and `route` as literal types; as
 * plain strings they would no longer fit a type that lists the allowed editions.
 */
const toplist = (type: 'individual' | 'teams' | 'sections', title: string) =>
  ({
    edition: 'pelno',
    route: 'challengeToplist',
    // An async function rather than an object, because the record has to come from the store
    // first; `type` and `title` are simply carried along from the outer call.
    params: async (store: TourStore) => ({ challenge: await loadChallenge(store), type, title }),
  }) as const;

/**
 * Spread right after `name` in the rows. A row that needs another edition or stack, such as
 * `challenge-company-ended`, writes its fields out instead.
 */
const details = { edition: 'pelno', route: 'challengeDetails', in: 'challenges' } as const;

/**
 * Resolves to a component, not to an element. The challenge is loaded before the component exists,
 * so the closure holds a complete record and rendering does not have to wait for it.
 */
const leaderboard = async (store: TourStore) => {
  const challenge = await loadChallenge(store);
  const { LeaderboardPage } = await import('../pages/TabPages');
  return () => createElement(LeaderboardPage, { challenge });
};

/** The guide covers the tab at the first visit. */
const tab = (screen?: string) => async () => {
  // Runs when the row is opened, since the outer `tab()` call only stores the screen. The flag is
  // set before the parameters are returned. The row `challenges-guide` leaves `tab` out because it
  // expects the guide's own text.
  (await import('@/ui/tutorial/tutorialFlags')).tutorialShown('challenges');
  return { screen };
};

/**
 * Rows without `params` rely on what the route does by itself. The three toplist rows share one
 * route and one challenge and differ in `type` and `title`.
 */
export const challenges: TourRow[] = [
  { name: 'challenges', edition: 'pelno', route: 'challenges', params: tab(), shows: 'A little every day' },
  { name: 'challenges-guide', edition: 'marvo', route: 'challenges', shows: 'Ready for a challenge?' },
  {
    name: 'challenges-empty',
    edition: 'pelno',
    who: 'new',
    route: 'challenges',
    params: tab(),
    shows: 'Create challenge',
  },
  {
    name: 'challenges-completed',
    edition: 'pelno',
    route: 'challenges',
    params: tab('ChallengesCompletedView'),
    shows: 'Hold a handstand',
  },
  { name: 'challenges-hub', edition: 'fendra', route: 'allChallenges', shows: 'A little every day' },
  { name: 'challenge-new', edition: 'pelno', route: 'addChallenge', shows: 'Create challenge' },
  { name: 'challenge', ...details, params: { challengeId: habit }, shows: 'Join challenge' },
  { name: 'challenge-choice', ...details, params: { challengeId: outdoors }, shows: 'Leave the treadmill' },
  { name: 'challenge-joined', ...details, params: { challengeId: daily }, shows: 'you do not break the chain' },
  { name: 'challenge-goal', ...details, params: { challengeId: swim }, shows: 'Mark as completed' },
  { name: 'challenge-company', ...details, params: { challengeId: journey }, shows: 'Our journey' },
  {
    name: 'challenge-company-ended',
    edition: 'fendra',
    route: 'challengeDetails',
    params: { challengeId: winter },
    shows: 'The challenge has ended',
  },
  { name: 'challenge-leaderboard', edition: 'pelno', component: leaderboard, shows: 'Divisions' },
  { name: 'challenge-toplist', ...toplist('individual', 'Participants'), shows: '1.' },
  { name: 'challenge-toplist-teams', ...toplist('teams', 'Teams'), shows: 'Tugboats' },
  { name: 'challenge-toplist-divisions', ...toplist('sections', 'Divisions'), shows: 'Old town' },
  {
    name: 'challenge-team',
    edition: 'pelno',
    route: 'challengeTeamScene',
    // The team is written by hand, but its id is derived from the challenge: an id of 7 would give
    // 7 * 100 + 1 = 701. It uses the same `journey` that `loadChallenge` falls back to, so change
    // both together.
    params: async (store) => {
      const challenge = await loadChallenge(store);
      const team = { id: journey * 100 + 1, name: 'Tugboats', initials: 'TB', color: '#1F6F8B' };
      return { challenge, team };
    },
    shows: 'Teamscore',
  },
  {
    name: 'challenge-toplists',
    edition: 'pelno',
    route: 'challengeToplists',
    params: async (store) => ({ challenge: await loadChallenge(store) }),
    shows: '1.',
  },
  {
    name: 'crewlift-participants',
    edition: 'pelno',
    route: 'crewliftParticipants',
    params: async (store) => ({ challenge: await loadChallenge(store) }),
    shows: 'This week',
  },
  { name: 'campaign', edition: 'pelno', route: 'campaignChallenge', shows: 'Leaderboard' },
  { name: 'campaign-results', edition: 'pelno', route: 'campaignChallengeResults', shows: 'Leaderboard' },
  {
    name: 'campaign-winners',
    edition: 'pelno',
    route: 'campaignChallengeWinners',
    // A campaign that is absent and one without winners both end as an empty list, so the page
    // gets an array in either case.
    params: async ({ dispatch }) => {
      const campaign = await dispatch((await import('@/store/challenges/overview')).campaignChallenge());
      return { winners: campaign?.winners ?? [] };
    },
    shows: 'Winners',
  },
  {
    name: 'challenge-activities',
    edition: 'pelno',
    route: 'selectChallengeActivity',
    params: {
      challengeId: outdoors,
      activities: {},
      match_activities: ['Running', 'Cycling'],
      rules: 'Choose the activities that you want to count.',
    },
    shows: 'Running',
  },
  {
    name: 'challenge-invite',
    edition: 'pelno',
    route: 'challengeInviteFriends',
    in: 'challenges',
    params: { challengeId: daily },
    shows: 'Aino Korhonen',
  },
  {
    name: 'challenge-map',
    edition: 'pelno',
    route: 'challengeMapScene',
    in: 'challenges',
    params: async (store) => ({ challenge: await loadChallenge(store) }),
    shows: 'Sub-goals',
  },
];
