import type { XpLogEntry } from '@/api/gamification/records';
import type { Db } from '../core/db';
import type { Member } from '../user/members';
import type { PathState } from './missions';
import type { StreakState } from './streaks';

/** What the gamification platform knows of a member, apart from the standing in their user record. */
export interface Player {
  finishedTutorials: number[];
  /** Challenges, by the id of their path. */
  paths: Record<string, PathState>;
  /** Those that the member follows, by id. */
  streaks: Record<string, StreakState>;
  /** The ids of those that the member has joined. */
  leaderboards: string[];
  /** Newest first. */
  xpLog: XpLogEntry[];
  /** Lets them into the live socket. */
  ticket?: string;
}

declare module '../core/db' {
  interface Db {
    players: Record<number, Player>;
  }
}

const beginner = (): Player => ({ finishedTutorials: [], paths: {}, streaks: {}, leaderboards: [], xpLog: [] });

export function playerOf({ db, me }: { db: Db; me: Member }): Player {
  const player = db.players[me.user.id] ?? beginner();
  db.players[me.user.id] = player;
  return player;
}
