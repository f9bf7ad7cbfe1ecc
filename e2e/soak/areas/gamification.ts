/*
 * Describes joining and leaving for challenges and streaks, and joining the leaderboard. Success
 * is a screen that closes, except on the leaderboard, where the text about leaving it appears.
 */
import type { AreaSoak } from '../area';

/**
 * The left challenge has its whole path in `send`, so a second try can repeat it without an
 * `again`. The streak instead opens its question in `steps`, and its `again` must walk through the
 * menu once more before the second press of the same label confirms.
 */
export const gamification: AreaSoak = {
  saves: [
    {
      name: 'a joined challenge',
      entry: 'mission-join',
      send: ['Join the challenge'],
      request: 'POST v3/zezo/gqlevent',
      done: { leaves: 'join_mission' },
    },
    {
      name: 'a left challenge',
      entry: 'mission',
      send: ['More actions', 'Leave challenge', 'Leave challenge'],
      request: 'POST v3/zezo/mission/reset',
      isCommand: true,
      done: { leaves: 'join_mission' },
    },
    {
      name: 'a followed streak',
      entry: 'streak-join',
      send: ['Join'],
      request: 'GraphQL AddZezoStreak',
      done: { leaves: 'streakDetails' },
    },
    {
      name: 'a streak followed no more',
      entry: 'streak',
      steps: ['More actions', 'Stop tracking streak'],
      send: ['Stop tracking streak'],
      again: ['More actions', 'Stop tracking streak', 'Stop tracking streak'],
      request: 'GraphQL RemoveZezoStreak',
      done: { leaves: 'streakDetails' },
    },
    {
      name: 'a place on the leaderboard',
      entry: 'gamification-leaderboard',
      send: ['Join'],
      request: 'POST v3/zezo/toggleleaderboardoptin',
      isCommand: true,
      done: { shows: 'Leave the leaderboard?' },
    },
  ],
};
