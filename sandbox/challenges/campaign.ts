/*
 * Runs a weekly points contest over the members in db.campaignMembers, which seedCampaign has to
 * fill before a route is called. Points and positions are never stored: each request adds up the
 * logged workouts of the week again, so a new entry shows at once and the list starts over by
 * itself on Monday. The campaign page and the paged result list share one leaderboard calculation,
 * and joining or leaving only changes the member list.
 */
import type { CampaignChallengeRecord, CampaignResultRow } from '@/api/challenges/records';
import type { Api, Call } from '../core/area';
import { type Db, day, seededRandom } from '../core/db';
import { found } from '../core/refusal';
import { performedOf } from '../diary/entries';
import { photoOf } from '../media/addresses';
import { socialUser } from '../social/friendships';
import { firstDayOf, shifted, weekNumberOf } from '../statistics/periods';
import { crowdIds } from '../user/crowd';

declare module '../core/db' {
  interface Db {
    /**
     * Each id should stand here once, as every entry becomes a row. The order settles ties.
     */
    campaignMembers: number[];
  }
}

const CAMPAIGN = 1;
const FIRST_ROWS = 5;

export function seedCampaign(db: Db): void {
  db.campaignMembers = [3, 4, 5, 6, 7, 8, 9, 10, ...crowdIds.slice(0, 52)];
}

/**
 * Counts back in whole weeks, so weeksAgo 3 is the Monday 21 days before this week's.
 */
const mondayOf = (db: Db, weeksAgo = 0) => shifted(firstDayOf.week(day(db)), -7 * weeksAgo);

/** Ten points a minute for what is logged, and something made up for those who are there to fill the list. */
function pointsOf(db: Db, userId: number, monday: string): number {
  // Dates are compared as text, from Monday up to but not including the next Monday.
  const workouts = performedOf(db, userId, 'workout').filter(({ date }) => date >= monday && date < shifted(monday, 7));
  // Durations are in seconds, and a missing one counts as 0. Rounding waits for the sum: two
  // workouts of 100 seconds give 3 minutes and 30 points, not 2 minutes each.
  const seconds = workouts.reduce((sum, { duration = 0 }) => sum + duration, 0);
  // User and Monday form the seed, so the made-up minutes stay the same on every request within a
  // week and change with the next.
  const madeUp = crowdIds.includes(userId) ? 20 + Math.floor(seededRandom(`${userId} ${monday}`)() * 150) : 0;
  return 10 * (Math.round(seconds / 60) + madeUp);
}

/**
 * Positions are given after sorting, so equal points still get different ones. The sort is stable,
 * which puts the earlier member first.
 */
function leaderboardOf(db: Db, monday: string): CampaignResultRow[] {
  return db.campaignMembers
    .map((id) => ({ user: socialUser(db, id), value: pointsOf(db, id, monday), unit: 'xp' }))
    .sort((one, other) => other.value - one.value)
    .map((row, index) => ({ ...row, position: index + 1 }));
}

function present({ db, me }: Call): CampaignChallengeRecord {
  const [rows, monday] = [leaderboardOf(db, mondayOf(db)), mondayOf(db)];
  // Searched in the whole list, before it is cut to the first rows, so that a member far down
  // still gets a position.
  const mine = rows.find(({ user }) => user.id === me.user.id);
  return {
    id: CAMPAIGN,
    title: 'Six weeks of sweat',
    tagline: 'Train, collect points and win something every week.',
    image: photoOf('campaign', 'outdoors'),
    description:
      'Every minute that you log is worth **ten points**. The list starts over each Monday, so it is never too late.\n\n' +
      '- Join once, and log as you always do.\n- The three best of each week win a month of training.\n- Points count from the first workout of the week.',
    rules:
      '## Who can take part\n\nAll members over sixteen.\n\n## How points are counted\n\nTen for each minute of a workout that you log in the same week.\n\n' +
      '## Prizes\n\nThe three best of a week win. Nobody wins twice in a row.',
    banner: {
      image: photoOf('campaign-banner', 'outdoors'),
      title: 'This week’s prizes',
      text: 'A month of training for the three best.',
      url: '/web/campaign-prizes',
    },
    start_date: mondayOf(db, 3),
    end_date: shifted(monday, 20),
    participant_info: {
      participating: mine !== undefined,
      joinable: mine === undefined,
      current_result: mine && { position: mine.position ?? 0, result: mine.value },
    },
    results: { week: weekNumberOf(monday), data: rows.slice(0, FIRST_ROWS) },
    winners: [1, 2, 3].map((weeksAgo) => ({
      week: weekNumberOf(mondayOf(db, weeksAgo)),
      results: leaderboardOf(db, mondayOf(db, weeksAgo))
        .slice(0, 3)
        .map(({ user, position, value }) => ({
          id: user.id,
          position,
          firstname: user.firstname ?? '',
          lastname: user.lastname ?? '',
          result: value,
          image: user.image ?? undefined,
        })),
    })),
  };
}

export function campaignRoutes(api: Api): void {
  const campaign = (path: string) => `v3/campaignchallenge/${CAMPAIGN}${path}`;

  api.get(campaign(''), present);

  api.get(campaign('/result'), ({ db, query }) => {
    const [offset, limit] = [query.number('offset'), query.number('limit')];
    const rows = leaderboardOf(db, mondayOf(db));
    const next = offset + limit;
    // A next_offset of 0 means the end: with 60 rows, offset 40 and limit 20 reach 60, and nothing
    // follows.
    return { data: rows.slice(offset, next), next_offset: next < rows.length ? next : 0 };
  });

  api.post(campaign('/join'), ({ db, me }) => {
    // Joining again changes nothing, which keeps a member from being listed twice.
    if (!db.campaignMembers.includes(me.user.id)) db.campaignMembers.push(me.user.id);
  });

  api.delete(campaign('/leave'), ({ db, me }) => {
    // Turns false into undefined, the same missing value that a failed find would hand to found.
    found(db.campaignMembers.includes(me.user.id) || undefined, 'participation');
    db.campaignMembers = db.campaignMembers.filter((id) => id !== me.user.id);
  });
}
