import { randomUUID } from 'node:crypto';
import type { BrpCredentials } from '@/api/me/importRecords';
import { type Db, now } from '../core/db';
import { findMember, type Member } from '../user/members';
import type { ShopDb } from './shop';

export interface BookingDb extends ShopDb {
  /** When the busy week starts. */
  busyMonday: string;
  tokens: { token: string; memberId: number; expires: number }[];
  /** The members who have accepted the booking terms. */
  accepted: number[];
  /** Places in classes and in their queues, in the order in which they were booked. */
  entries: { id: number; memberId: number; classId: number }[];
}

declare module '../core/db' {
  interface Db {
    booking: BookingDb;
  }
}

const LIFETIME_MS = 30 * 24 * 60 * 60 * 1000;
const FIRST_CUSTOMER = 7000;

export const customerIdOf = ({ user }: Member): number => FIRST_CUSTOMER + user.id;

/** What the app needs to book on a member's behalf. */
export function issueBrpCredentials(db: Db, member: Member): BrpCredentials {
  const token = `brp-${randomUUID()}`;
  const expires = now(db).getTime() + LIFETIME_MS;
  db.booking.tokens.push({ token, memberId: member.user.id, expires });
  return { customer_id: customerIdOf(member), access_token: token, expire_date: new Date(expires).toISOString() };
}

export function memberOfBrpToken(db: Db, token: string | undefined): Member | undefined {
  const grant = db.booking.tokens.find((one) => one.token === token);
  return grant && grant.expires > now(db).getTime() ? findMember(db, grant.memberId) : undefined;
}
