import type { ActivityTypeId, ChallengeStatus } from '@/api/challenges/records';
import { type Db, day } from '../core/db';
import { found } from '../core/refusal';
import { admit, dismiss, findGroup } from '../groups/groups';
import { addItem } from '../social/stream';
import type { Measure } from './measures';

export interface Participant {
  userId: number;
  /** The first day that counts, when it is not the challenge's own. */
  since?: string;
  /** Those that count, when it is not all of them. */
  activities?: ActivityTypeId[];
  teamId?: number;
  achievedOn?: string;
  /** Demo members log too little for a lively toplist, so that something is made up for them. */
  isLively?: boolean;
}

export interface Team {
  id: number;
  name: string;
  color: string;
  sectionId: number;
}

export interface Challenge {
  id: number;
  type: 'challenge' | 'goal' | 'textgoal' | 'company_challenge';
  title: string;
  description: string;
  badge: string;
  header?: string;
  rules: string[];
  start: string;
  end: string;
  isOngoing?: boolean;
  measure: Measure;
  /** What each participant is to reach: in all, or every week of a company challenge. */
  goal?: number;
  asksFor: ('start_date' | 'activities')[];
  /** The names of the activities that are chosen beforehand. */
  suggested: string[];
  participants: Participant[];
  comments: { id: number; userId: number; comment: string; date: string }[];
  groupId?: number;
  /** A coaching program that goes with it. */
  programId?: number;
  teams: Team[];
  sections: { id: number; name: string; color?: string }[];
  /** It leads across Europe. */
  isJourney?: boolean;
}

declare module '../core/db' {
  interface Db {
    challenges: Challenge[];
  }
}

export const findChallenge = (db: Db, id: number): Challenge =>
  found(
    db.challenges.find((challenge) => challenge.id === id),
    'challenge',
  );

export const participantOf = ({ participants }: Challenge, userId: number): Participant | undefined =>
  participants.find((participant) => participant.userId === userId);

/** How it stands for everyone. */
export function phaseOf(db: Db, { start, end }: Challenge): 'pending' | 'active' | 'ended' {
  if (start > day(db)) return 'pending';
  return end < day(db) ? 'ended' : 'active';
}

/** How it stands for one who takes part, and has reached this much. */
export function statusOf(db: Db, challenge: Challenge, achievedOn?: string, result = 0): ChallengeStatus {
  if (achievedOn) return 'achieved';
  const phase = phaseOf(db, challenge);
  if (phase !== 'ended' || challenge.type === 'company_challenge') return phase;
  if (challenge.type === 'textgoal') return 'failed';
  if (!challenge.goal) return phase;
  return result >= challenge.goal ? 'completed' : 'failed';
}

/** Tells the friends of it. Company challenges are nobody else's business. */
function announce(db: Db, { id, type, title, description, badge }: Challenge, event: string, userId: number): void {
  if (type === 'company_challenge') return;
  addItem(db, { type: event, userId, object: { id, title, description, badge } });
}

export function join(db: Db, challenge: Challenge, participant: Participant): void {
  if (participantOf(challenge, participant.userId)) return;
  challenge.participants.push(participant);
  if (challenge.groupId) admit(db, findGroup(db, challenge.groupId), participant.userId);
  announce(db, challenge, `join_${challenge.type}`, participant.userId);
}

export function leave(db: Db, challenge: Challenge, userId: number): void {
  challenge.participants = challenge.participants.filter((participant) => participant.userId !== userId);
  if (challenge.groupId) dismiss(findGroup(db, challenge.groupId), userId);
}

export function achieve(db: Db, challenge: Challenge, userId: number, date: string): void {
  found(participantOf(challenge, userId), 'participant').achievedOn = date;
  announce(db, challenge, 'textgoal_achieved', userId);
}

export function create(db: Db, userId: number, challenge: Challenge): void {
  db.challenges.push({ ...challenge, participants: [{ userId }] });
  announce(db, challenge, 'create_challenge', userId);
}

/** What a code does that names a company challenge and one of its teams. */
export function enterTeam(db: Db, userId: number, title: string, teamName: string): void {
  const challenge = found(
    db.challenges.find((one) => one.title === title),
    'challenge',
  );
  join(db, challenge, { userId, teamId: challenge.teams.find(({ name }) => name === teamName)?.id });
}
