/*
 * Defines the stored group and the operations that keep its lists consistent. People are held as
 * user ids in separate lists, and presentGroup turns these into yes-or-no answers for one viewer.
 * Joining goes through admit, which uses dismiss to clear invitations and applications before it
 * adds the member and announces it in the stream.
 */
import type { GroupAccess, SocialGroupRecord } from '@/api/groups/records';
import type { Db } from '../core/db';
import { found } from '../core/refusal';
import { addItem } from '../social/stream';

export interface Group {
  id: number;
  name: string;
  description: string;
  image: string;
  access: GroupAccess;
  members: number[];
  /**
   * A subset of members: admins are picked from that list, and dismiss takes a person off both.
   */
  admins: number[];
  invited: number[];
  /** Those who have turned its notifications off. */
  muted: number[];
  applications: { id: number; userId: number }[];
}

declare module '../core/db' {
  interface Db {
    /** Oldest first. */
    groups: Group[];
  }
}

/**
 * Route parameters arrive as text, hence the Number. Text that isn't a number becomes NaN, which
 * equals no id, so it ends as a group not found.
 */
export const findGroup = (db: Db, id: string | number): Group =>
  found(
    db.groups.find((group) => group.id === Number(id)),
    'group',
  );

export const isIn = (db: Db, groupId: number, userId: number) =>
  db.groups.some(({ id, members }) => id === groupId && members.includes(userId));

export const presentGroup = (group: Group, viewerId: number): SocialGroupRecord => ({
  id: group.id,
  name: group.name,
  description: group.description,
  image: group.image,
  access: group.access,
  is_member: group.members.includes(viewerId),
  is_admin: group.admins.includes(viewerId),
  has_applied: group.applications.some(({ userId }) => userId === viewerId),
  is_invited: group.invited.includes(viewerId),
  notification_status: group.muted.includes(viewerId) ? 'off' : 'on',
  application_count: group.applications.length,
});

export function announce(db: Db, type: 'join_group' | 'create_group', group: Group, userId: number, at?: string): void {
  const object = { id: group.id, title: group.name, content: group.description, image: group.image };
  addItem(db, { type, userId, object, groupId: group.id, created_at: at });
}

/** Takes someone off every list of the group. */
export function dismiss(group: Group, userId: number): void {
  // The lists are replaced, not changed in place, so one read earlier keeps its old content. The
  // muted list isn't touched.
  for (const list of ['members', 'admins', 'invited'] as const) group[list] = group[list].filter((id) => id !== userId);
  group.applications = group.applications.filter((application) => application.userId !== userId);
}

export function admit(db: Db, group: Group, userId: number): void {
  // Returning early keeps an admin's role, which dismiss would take away, and avoids a second
  // announcement.
  if (group.members.includes(userId)) return;
  dismiss(group, userId);
  group.members.push(userId);
  announce(db, 'join_group', group, userId);
}
