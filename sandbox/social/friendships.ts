/*
 * Answers how two members stand to each other, from the ties in db.ties and the members' own
 * settings. A pair has a single tie whichever way it was asked, and the other functions read it
 * through tieBetween or filter the list themselves.
 */
import type { SocialUser } from '@/api/social/records';
import type { Db } from '../core/db';
import { found } from '../core/refusal';
import { findMember } from '../user/members';

/**
 * While the tie is pending, from is the one who asked; once it is accepted, the direction no
 * longer matters.
 */
interface Tie {
  from: number;
  to: number;
  accepted: boolean;
}

declare module '../core/db' {
  interface Db {
    /** A friendship holds both ways. */
    ties: Tie[];
  }
}

export const tieBetween = (db: Db, one: number, other: number) =>
  db.ties.find(({ from, to }) => (from === one && to === other) || (from === other && to === one));

/**
 * A pending tie reads differently from each side: if 11 asked 3, then 11 sees a request sent and 3
 * sees one received.
 */
export function friendshipOf(db: Db, viewerId: number, otherId: number): string {
  const tie = tieBetween(db, viewerId, otherId);
  if (!tie) return 'none';
  if (tie.accepted) return 'is_friend';
  return tie.from === viewerId ? 'friend_request_sent' : 'friend_request_received';
}

export const areFriends = (db: Db, one: number, other: number) => tieBetween(db, one, other)?.accepted === true;

/**
 * Sorted by id, so the order does not depend on when the ties were made. Friends whose member
 * record cannot be found are dropped.
 */
export const friendsOf = (db: Db, id: number) =>
  db.ties
    .filter(({ from, to, accepted }) => accepted && [from, to].includes(id))
    .map(({ from, to }) => (from === id ? to : from))
    .sort((one, other) => one - other)
    .flatMap((friendId) => findMember(db, friendId) ?? []);

/** Whether someone who is no friend may see the member's training, and follow without asking. */
export const isPublic = (db: Db, id: number) => findMember(db, id)?.user.preferences.show_training === 'all';

/**
 * Picks out the fields that others may see, so preferences and the like stay out of the answers.
 * The trim covers an empty first or last name.
 */
export function socialUser(db: Db, memberId: number): SocialUser {
  const { id, username, firstname, lastname, image } = found(findMember(db, memberId), 'member').user;
  return { id, username, firstname, lastname, name: `${firstname} ${lastname}`.trim(), image };
}
