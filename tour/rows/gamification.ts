/*
 * Builds the rows for missions, streaks, achievements and rewards. Most of them spread `hub`,
 * which fixes the edition and the stack, and add a route with parameters. Ids come from `pathId`
 * and `streakId`, so the rows refer to demo items by number. Two helpers record that a guide or an
 * introduction has been seen before their page opens.
 */
import { pathId, streakId } from '../../sandbox/gamification/demoIds';
import { sandboxAddress } from '../sandboxAddress';
import type { TourRow } from '../types';

/**
 * Spread before the row's own fields, so a field written after it would win. Rows in another
 * edition or stack, such as `streaks` and `rewards`, do without it.
 */
const hub = { edition: 'fendra', in: 'fendragamification' } as const;

/**
 * A badge under way: 9 of 12 weeks, so three are missing and the page should say that it is not
 * yet earned. Raising `progress` to `amount` would contradict that row. It is a function because
 * the address of the icon has to be awaited.
 */
const begun = async () => ({
  title: 'Unstoppable',
  description: 'Reach 12 weeks in a row.',
  icon: await sandboxAddress('/media/badge/flame'),
  amount: 12,
  progress: 9,
  rewards: [],
});

/**
 * The flag belongs to the mission guide, and the explicit undefined means that the route gets no
 * parameters.
 */
const pastTheGuide = async () => {
  (await import('@/ui/tutorial/tutorialFlags')).tutorialShown('mission');
  return undefined;
};

/**
 * The inner await loads the module and the outer one waits for the write, so the value is stored
 * before the row's parameters resolve. The store is given the string 'true', not a boolean.
 */
const pastTheIntroduction = async () => {
  await (await import('@/platform/keyValueStore')).keyValueStore.set('gamificationIntroShown', 'true');
  return undefined;
};

/**
 * `gamification` and `gamification-introduction` open the same route; the second sets no flag,
 * since the introduction is what it wants to show. In the mission and streak rows, `useJoinBtn`
 * marks the ones that open as something to join.
 */
export const gamification: TourRow[] = [
  { name: 'gamification-hub', ...hub, route: 'gamificationStart', shows: 'Forty before summer' },
  { name: 'gamification-hub-new', ...hub, who: 'new', route: 'gamificationStart', shows: 'Two to get going' },
  {
    name: 'missions-ongoing',
    ...hub,
    route: 'all_missions',
    params: { filter: 'ongoing' },
    shows: 'Train with a friend',
  },
  { name: 'missions-available', ...hub, route: 'all_missions', params: { filter: 'available' }, shows: 'Early bird' },
  {
    name: 'missions-completed',
    ...hub,
    route: 'all_missions',
    params: { filter: 'completed', isCompleted: true },
    shows: 'First class',
  },
  {
    name: 'mission-join',
    ...hub,
    route: 'join_mission',
    params: { id: pathId(3), useJoinBtn: true },
    shows: 'Log 2 workouts',
  },
  { name: 'mission', ...hub, route: 'join_mission', params: { id: pathId(1) }, shows: 'Log 40 workouts' },
  {
    name: 'mission-completed',
    ...hub,
    route: 'join_mission',
    params: { id: pathId(8), isCompleted: true },
    shows: 'Back in the gym',
  },
  {
    name: 'gamification-streaks',
    ...hub,
    route: 'gamificationStart',
    params: { screen: 'Streak' },
    shows: 'Never miss a Monday',
  },
  {
    name: 'gamification-leaderboard',
    ...hub,
    route: 'gamificationStart',
    params: { screen: 'Leaderboard' },
    shows: 'Do you want to join the leaderboard?',
  },
  { name: 'streaks', edition: 'pelno', route: 'streaks', params: { presentation: 'modal' }, shows: '9 weeks' },
  {
    name: 'streak',
    ...hub,
    route: 'streakDetails',
    params: { id: streakId(2), isMainStreak: true },
    shows: 'Three a week',
  },
  {
    name: 'streak-join',
    ...hub,
    route: 'streakDetails',
    params: { id: streakId(5), useJoinBtn: true },
    shows: 'Stretch it out',
  },
  { name: 'gamification', edition: 'pelno', route: 'gamification', params: pastTheIntroduction, shows: 'Milestones' },
  { name: 'gamification-introduction', edition: 'pelno', route: 'gamification', shows: 'Make every workout count' },
  {
    name: 'mission-map',
    edition: 'pelno',
    in: 'missions',
    route: 'missionStart',
    params: pastTheGuide,
    shows: 'Mission 4',
  },
  { name: 'achievements', ...hub, route: 'achievements', shows: 'Creature of habit' },
  {
    name: 'achievement',
    edition: 'fendra',
    route: 'achievement_info',
    // `begun` is awaited inside the object, so the page receives the finished achievement and not
    // a promise.
    params: async () => ({ achievement: await begun(), displayProgress: true }),
    shows: 'You have not yet earned this badge',
  },
  { name: 'rewards', edition: 'fendra', in: 'fendrahome', route: 'rewards', shows: 'Collect reward' },
  { name: 'rewards-and-badges', edition: 'fendra', route: 'rewards_and_achievements', shows: 'First class' },
];
