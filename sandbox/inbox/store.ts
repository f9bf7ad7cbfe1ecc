/*
 * Holds the shape of the stored inbox data and the helpers that read and extend it. The
 * declaration below merges these arrays into the shared Db type, and the seeds give them their
 * first content.
 */
import type { NotificationRecord } from '@/api/inbox/records';
import { type Db, day, nextId, now } from '../core/db';
import { found } from '../core/refusal';
import { findMember } from '../user/members';

export interface StoredMessage {
  id: number;
  from: number;
  to: number;
  timestamp: string;
  text: string;
  picture?: string;
  unread: boolean;
}

declare module '../core/db' {
  interface Db {
    /** Newest first, both. */
    notifications: (NotificationRecord & { id: number; memberId: number })[];
    messages: StoredMessage[];
    coachings: { memberId: number; coachId: number }[];
  }
}

export const timestampOf = (db: Db) => `${day(db)} ${now(db).toTimeString().slice(0, 8)}`;

export function senderOf(db: Db, memberId: number) {
  const { id, username, firstname, lastname, image } = found(findMember(db, memberId), 'member').user;
  return { id, name: `${firstname} ${lastname}`, username, firstname, lastname, image };
}

type News = Pick<NotificationRecord, 'type' | 'string' | 'target'> & Partial<NotificationRecord>;

export function notify(db: Db, memberId: number, senderId: number, news: News): void {
  const sender = senderOf(db, senderId);
  // news is spread last, so a caller can replace the defaults; the seed does so with new and
  // timestamp. Adding at the front keeps the newest first.
  db.notifications.unshift({ id: nextId(db), memberId, sender, new: true, timestamp: timestampOf(db), ...news });
}

/**
 * Takes both directions and keeps the stored order. The result holds the stored messages
 * themselves, not copies.
 */
export const messagesBetween = (db: Db, one: number, other: number) =>
  db.messages.filter(({ from, to }) => (from === one && to === other) || (from === other && to === one));
