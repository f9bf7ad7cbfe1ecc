import type { XpLogEntry } from '@/api/gamification/records';
import type { Db } from '../core/db';
import type { Member } from '../members/members';

/** What the gamification platform knows of a member, apart from the standing in their user record. */
interface Player {
  finishedTutorials: number[];
  missionPaths: string[];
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

export function playerOf({ db, me }: { db: Db; me: Member }): Player {
  const player = db.players[me.user.id] ?? { finishedTutorials: [], missionPaths: [], leaderboards: [], xpLog: [] };
  db.players[me.user.id] = player;
  return player;
}
