/*
 * Works out the statistics a participant sees of a company challenge: their weeks, their team, the
 * winners of the week and the point reached on a shared journey. All of it comes from one set of
 * standings, which is also passed on to teamsOf so that places and scores match. Weeks are
 * addressed by index, and the week begun last is at the end of each row.
 */
import type { ChallengeStats } from '@/api/challenges/statsRecords';
import type { Db } from '../core/db';
import { socialUser } from '../social/friendships';
import { shifted, weekNumberOf } from '../statistics/periods';
import type { Challenge } from './challenges';
import { journeyAt } from './journey';
import { unitOf, weekCountOf, weeksOf } from './measures';
import { type Standing, scoreOf, standingsOf, teamsOf } from './standings';

/** The whole way takes three weekly goals of four. */
const PACE = 0.75;

/**
 * Not capped: 15 of 10 gives 150. A whole of 0 gives 0.
 */
const percentOf = (part: number, whole: number) => (whole ? Math.round((100 * part) / whole) : 0);

/** Who did most in the last whole week, and who did most more than in the week before. */
function winnersOf(db: Db, challenge: Challenge, standings: Standing[]): ChallengeStats['weekly_winners'] {
  // The newest week is at length - 1 and may still be running, so the one before it counts. With
  // three weeks begun this is index 1; with fewer than two there are no winners yet.
  const last = weeksOf(db, challenge).length - 2;
  if (last < 0) return [];
  // Sorts a copy, as the order of the standings is still needed. On a tie the one who stands
  // higher wins.
  const best = (amountOf: (weeks: number[]) => number) =>
    standings.toSorted((one, other) => amountOf(other.weeks) - amountOf(one.weeks))[0];
  const athlete = best((weeks) => weeks[last] ?? 0);
  // In the first week there is no earlier one, so the 0 in its place makes the whole result count
  // as the gain.
  const rocket = best((weeks) => (weeks[last] ?? 0) - (weeks[last - 1] ?? 0));

  const person = (standing?: Standing) => {
    if (!standing) return undefined;
    const { id, name, image } = socialUser(db, standing.userId);
    return { id, name: name ?? '', image: image ?? undefined };
  };
  const teams = teamsOf(db, challenge, undefined, standings);
  const teamOf = (standing?: Standing) => teams.find(({ id }) => id === standing?.teamId);
  return [
    {
      participants: { rocket: person(rocket), athlete: person(athlete) },
      teams: { rocket: teamOf(rocket), athlete: teamOf(athlete) },
    },
  ];
}

/** What a participant sees of a company challenge. */
export function statsOf(db: Db, challenge: Challenge, userId: number, origin: string): ChallengeStats | undefined {
  const { goal = 0 } = challenge;
  const standings = standingsOf(db, challenge);
  const mine = standings.find((standing) => standing.userId === userId);
  // Whoever does not take part gets no statistics at all.
  if (!mine) return undefined;

  const starts = weeksOf(db, challenge);
  const weeks = weekCountOf(challenge);
  // Before the start no week has begun, and current_week is left out.
  const isRunning = starts.length > 0 && starts.length <= weeks;
  const current = mine.weeks.at(-1) ?? 0;
  // Undefined for a participant without a team, and then my_team is left out too.
  const team = teamsOf(db, challenge, undefined, standings).find(({ id }) => id === mine.teamId);
  const members = standings.filter(({ teamId }) => teamId === mine.teamId);
  // The weekly goals reached by everyone together move the journey. Ten people over eight weeks
  // need 10 * 8 * 0.75 = 60 for the whole way, so 30 put them at 50 per cent. The map stops at
  // 100.
  const reached = standings.reduce((sum, { value }) => sum + value, 0);

  return {
    weekly_goal: goal,
    result_unit: unitOf(challenge),
    weeks,
    my_result: {
      position: mine.position,
      achieved_week_goals: mine.value,
      current_week: isRunning ? { week: starts.length, result: current, percent: percentOf(current, goal) } : undefined,
      weeks: mine.weeks.map((result, index) => ({
        week: index + 1,
        calendar_week: weekNumberOf(shifted(challenge.start, 7 * index)),
        result,
        achieved: result >= goal,
      })),
    },
    my_team: team && {
      team: { name: team.name, color: team.color, initials: team.initials, participants: members.length },
      achieved_weeks: scoreOf(members),
      toplist: members.map((member) => {
        const { name, image } = socialUser(db, member.userId);
        const result = member.weeks.at(-1) ?? 0;
        // A goal of 0 would be met by any result, so the week counts as achieved only when there
        // is a goal above 0.
        return {
          user_id: member.userId,
          name: name ?? '',
          image: image ?? undefined,
          position: member.position,
          achieved_weeks: member.value,
          current_week: { achieved: result >= goal && goal > 0, percent: percentOf(result, goal) },
        };
      }),
    },
    weekly_winners: winnersOf(db, challenge, standings),
    map: challenge.isJourney
      ? journeyAt(Math.min(100, percentOf(reached, standings.length * weeks * PACE)), origin)
      : undefined,
  };
}
