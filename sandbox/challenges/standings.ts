/*
 * Ranks the participants of a challenge, and from their rows also its teams and sections.
 * standingsOf counts what each participant has done, sorts and gives places; ranked then groups
 * these rows and compares the groups by the share of weekly goals they have reached. Both give
 * equal values the same place. Callers that already have the standings can pass them to teamsOf,
 * which spares a second count.
 */
import type { ChallengeResultRow, ChallengeTeamRow } from '@/api/challenges/records';
import type { Db } from '../core/db';
import { socialUser } from '../social/friendships';
import { shifted } from '../statistics/periods';
import type { Challenge, Participant, Team } from './challenges';
import { countFor, unitOf, weeksOf } from './measures';

/** How one participant stands. */
export interface Standing extends Participant {
  /** What has been reached, or in how many weeks the goal was. */
  value: number;
  /**
   * Shared by equal values, and the places after them are skipped: 1, 2, 2, 4.
   */
  position: number;
  /** The results of the weeks so far. */
  weeks: number[];
}

/**
 * The current week's result, or 0 where there are no weeks, as in challenges of other types or
 * before the start.
 */
const lastOf = ({ weeks }: Pick<Standing, 'weeks'>) => weeks.at(-1) ?? 0;

/** Everyone in their order. Those who have reached as much share a place; the current week decides who is named first. */
export function standingsOf(db: Db, challenge: Challenge): Standing[] {
  const { type, goal = 0, participants, start, end } = challenge;
  const weekStarts = type === 'company_challenge' ? weeksOf(db, challenge) : [];
  const rows = participants.map((participant) => {
    // The participant's entries are read once here; count then only filters them for each span.
    const count = countFor(db, challenge, participant);
    // Six days on from the first makes a week of seven, as both ends count.
    const weeks = weekStarts.map((first) => count(first, shifted(first, 6)));
    // Functions instead of values, so that only the one for the challenge's type runs.
    const reached = {
      company_challenge: () => weeks.filter((result) => result >= goal).length,
      textgoal: () => (participant.achievedOn ? 1 : 0),
      challenge: () => count(start, end),
      goal: () => count(start, end),
    }[type]();
    return { ...participant, weeks, value: reached };
  });
  rows.sort((one, other) => other.value - one.value || lastOf(other) - lastOf(one));
  // Needs the sorted rows: the first row with the same value gives the place. Values of 5, 3, 3
  // and 1 give 1, 2, 2 and 4.
  return rows.map((row) => ({ ...row, position: rows.findIndex(({ value }) => value === row.value) + 1 }));
}

/**
 * A text goal has no amount, so its 1 or 0 goes out as "true" or "false".
 */
export function presentStanding(db: Db, challenge: Challenge, { userId, ...standing }: Standing): ChallengeResultRow {
  const isTextGoal = challenge.type === 'textgoal';
  return {
    user: socialUser(db, userId),
    position: standing.position,
    value: isTextGoal ? String(standing.value > 0) : standing.value,
    unit: isTextGoal ? 'Achieved' : unitOf(challenge),
    current_week_result: lastOf(standing),
  };
}

const initialsOf = (name: string) =>
  name
    .split(' ')
    .map(([letter]) => letter)
    .join('')
    .slice(0, 2)
    .toUpperCase();

/** The share of the weekly goals that these have reached, in per cent. */
export function scoreOf(standings: Standing[]): number {
  const goals = standings.reduce((sum, { weeks }) => sum + weeks.length, 0);
  // Kept to one decimal by rounding thousandths: 7 goals of 12 give 583.3, then 583, then 58.3.
  // Without any weeks it is 0, which avoids dividing by zero.
  return goals ? Math.round((1000 * standings.reduce((sum, { value }) => sum + value, 0)) / goals) / 10 : 0;
}

function ranked<Group extends { id: number; name: string; color?: string }>(
  groups: Group[],
  membersOf: (group: Group) => Standing[],
): ChallengeTeamRow[] {
  const rows = groups
    .map((group) => ({ group, members: membersOf(group) }))
    .map(({ group: { id, name, color }, members }) => ({
      id,
      name,
      color,
      initials: initialsOf(name),
      participants: members.length,
      value: scoreOf(members),
      unit: '%',
    }))
    .sort((one, other) => other.value - one.value);
  // Places are given as in standingsOf. A group without members scores 0 and is still listed.
  return rows.map((row) => ({ ...row, position: rows.findIndex(({ value }) => value === row.value) + 1 }));
}

export const teamsOf = (db: Db, challenge: Challenge, sectionId?: number, standings = standingsOf(db, challenge)) =>
  ranked(
    challenge.teams.filter((team) => !sectionId || team.sectionId === sectionId),
    ({ id }: Team) => standings.filter(({ teamId }) => teamId === id),
  );

export function sectionsOf(db: Db, challenge: Challenge): ChallengeTeamRow[] {
  const standings = standingsOf(db, challenge);
  // Participants know their team but not their section, so the section is found through the team.
  // Those without a team count for no section.
  const sectionOf = new Map(challenge.teams.map(({ id, sectionId }) => [id, sectionId]));
  return ranked(challenge.sections, ({ id }) =>
    standings.filter(({ teamId }) => teamId !== undefined && sectionOf.get(teamId) === id),
  );
}
