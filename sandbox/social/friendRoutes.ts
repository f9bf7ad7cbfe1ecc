/*
 * Serves friend lists, search, the toplist, friend requests and profiles. The routes read and
 * change db.ties, and a tie that becomes accepted is announced in the stream. The profile combines
 * the friendship, a page of the member's items and weekly training minutes, and holds back the
 * last two from viewers who may not see them.
 */
import type { WeekStats, XpToplistEntry } from '@/api/social/records';
import type { Api } from '../core/area';
import { type Db, day, now } from '../core/db';
import { Fields } from '../core/Fields';
import { refuse } from '../core/refusal';
import { performedOf } from '../diary/entries';
import { standingAt } from '../gamification/live/levels';
import { findGroup, isIn } from '../groups/groups';
import { areFriends, friendshipOf, friendsOf, isPublic, socialUser, tieBetween } from './friendships';
import { addItem, pageOf } from './stream';

const WEEKS = 8;

/** The ISO week of the Monday given. */
function weekNumber(monday: string): number {
  // The Thursday decides which year a week belongs to. Monday 30 December has its Thursday on 2
  // January, one day into the new year, so the result is floor(1/7) + 1 = 1.
  const thursday = new Date(Date.parse(monday) + 3 * 86_400_000);
  return Math.floor((thursday.getTime() - Date.UTC(thursday.getUTCFullYear(), 0, 1)) / (7 * 86_400_000)) + 1;
}

function weekStats(db: Db, userId: number): WeekStats {
  const workouts = performedOf(db, userId, 'workout');
  // Turns the Sunday-based day number into days since Monday: Monday gives 0, Wednesday 2 and
  // Sunday 6.
  const sinceMonday = (now(db).getDay() + 6) % 7;
  const weeks = Array.from({ length: WEEKS }, (_, index) => {
    // Index 7 is the current week and index 0 the oldest. On a Wednesday they start at day -2 and
    // day -51.
    const start = (index + 1 - WEEKS) * 7 - sinceMonday;
    // The end is exclusive, so a workout on a Monday counts only in the week it opens.
    const own = workouts.filter(({ date }) => date >= day(db, start) && date < day(db, start + 7));
    // A workout without a duration adds nothing. The sum is turned into whole minutes below, so
    // 2700 becomes 45.
    const seconds = own.reduce((sum, { duration }) => sum + (duration ?? 0), 0);
    return { week: weekNumber(day(db, start)), value: Math.round(seconds / 60) };
  });
  return { weeks, max_week: Math.max(...weeks.map(({ value }) => value)) };
}

/**
 * The item belongs to userId and shows the other member. Without a time, addItem uses the present
 * moment.
 */
export function announceFriendship(db: Db, userId: number, otherId: number, at?: string): void {
  const { id, username, firstname, lastname, image } = socialUser(db, otherId);
  const object = { id, username, first_name: firstname, last_name: lastname, image };
  addItem(db, { type: 'friend', userId, object, created_at: at });
}

export function friendRoutes(api: Api): void {
  api.get('v3/friend', ({ db, me, query }) => {
    const group = query.has('group_id') ? findGroup(db, query.text('group_id')) : undefined;
    // Membership wins over an invitation. Someone with neither gives false, which becomes "none"
    // below; without a group the status is left undefined.
    const standing = (id: number) =>
      (group?.members.includes(id) && 'member') || (group?.invited.includes(id) && 'invited');
    return {
      users: friendsOf(db, me.user.id).map(({ user: { id } }) => ({
        ...socialUser(db, id),
        group_status: group && (standing(id) || 'none'),
      })),
    };
  });

  api.open.get('v3/friend/search', ({ db, query }) => {
    const text = query.text('searchstring').trim().toLowerCase();
    const users = db.members
      .map(({ user }) => socialUser(db, user.id))
      .filter(({ name, username }) => `${name} ${username}`.toLowerCase().includes(text));
    // At most 100 users are sent, but count tells how many matched. An empty search text matches
    // everyone.
    return { users: users.slice(0, 100), count: users.length };
  });

  api.get('v3/friend/toplist', ({ db, me, query }) => {
    query.text('sort');
    const users = [me, ...friendsOf(db, me.user.id)].map(({ user: { id, username, image, zezo } }): XpToplistEntry => {
      // A member without a total gets one worked out from the diary: three workouts for member 5
      // make 3 * 40 * 5 = 600.
      const xp = zezo.total_xp || performedOf(db, id, 'workout').length * 40 * id;
      const value = { xp, level: standingAt(xp).level };
      return { user_id: id, name: socialUser(db, id).name ?? '', username, image, value };
    });
    return { users: users.sort((a, b) => b.value.xp - a.value.xp) };
  });

  api.post('v3/friendrequest/:id', ({ db, me, params }) => {
    const [from, to] = [me.user.id, socialUser(db, params.number('id')).id];
    if (from === to) refuse(400, 1, 'Members cannot follow themselves');
    // An earlier tie is reused whichever side made it, and pushed only if it is new, which keeps
    // one tie to a pair.
    const tie = tieBetween(db, from, to) ?? { from, to, accepted: false };
    if (!db.ties.includes(tie)) db.ties.push(tie);
    // Stops if they are friends already, or if the caller's own request awaits a member who is not
    // public. Otherwise the tie is accepted: at once for a public member, or because the other one
    // had asked first.
    if (tie.accepted || (tie.from === from && !isPublic(db, to))) return;
    tie.accepted = true;
    announceFriendship(db, from, to);
  });

  api.delete('v3/friend/:id', ({ db, me, params }) => {
    // Works for pending ties as well, so it also withdraws or declines a request. If there is no
    // tie, nothing is removed.
    const tie = tieBetween(db, me.user.id, params.number('id'));
    db.ties = db.ties.filter((other) => other !== tie);
  });

  api.get('v5/user/:id{[0-9]+}/profile', ({ db, me, params }) => {
    const [viewerId, user] = [me.user.id, socialUser(db, params.number('id'))];
    const isOpen = user.id === viewerId || isPublic(db, user.id) || areFriends(db, viewerId, user.id);
    // Takes the last rank entry in the list; without one the profile shows null.
    const rank = performedOf(db, user.id, 'padelrank').at(-1)?.rank;
    return {
      user: { ...user, friendship: friendshipOf(db, viewerId, user.id), padelrank: rank ? { rank } : null },
      stream_items: pageOf(db, viewerId, new Fields([]), ({ userId, type, groupId = 0 }) => {
        // Even on an open profile, group posts appear only to viewers who are in that group.
        return isOpen && userId === user.id && (type !== 'group_post' || isIn(db, groupId, viewerId));
      }),
      stat_weeks: isOpen ? weekStats(db, user.id) : null,
    };
  });
}
