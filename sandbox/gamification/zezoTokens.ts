import { randomUUID } from 'node:crypto';
import { type Db, now } from '../core/db';
import type { Member } from '../user/members';

const LIFETIME_MS = 12 * 60 * 60 * 1000;

const hasEnded = (db: Db, { zezoTokenEnd = 0 }: Member): boolean => zezoTokenEnd <= now(db).getTime();

/** The platform's token comes with the member's record, and is another one once the last has run out. */
export function renewZezoToken(db: Db, member: Member): void {
  if (!hasEnded(db, member)) return;
  member.user.zezo.token = `zezo-${randomUUID()}`;
  member.zezoTokenEnd = now(db).getTime() + LIFETIME_MS;
}

export const memberOfZezoToken = (db: Db, token: string | undefined): Member | undefined =>
  db.members.find((member) => token && member.user.zezo.token === token && !hasEnded(db, member));

export function expireZezoTokens(db: Db): void {
  for (const member of db.members) member.zezoTokenEnd = 0;
}
