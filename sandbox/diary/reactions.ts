/*
 * Keeps the comments and boosts of diary entries and feed items, and offers the routes that change
 * them. They live apart from what they belong to, in `db.reactions`, under a key made of kind and
 * id. Writers go through `storedFor`, which creates a missing record, while `reactionsOf` only
 * reads. Each route first lets `resolve` find the target and its owner, so a refusal there stops
 * it before anything changes.
 */
import type { CommentRecord, Reactions, Reactor } from '@/api/diary/records';
import type { Api, Call } from '../core/area';
import { type Db, nextId, now, timestamp } from '../core/db';
import { found, refuse } from '../core/refusal';
import { notify } from '../inbox/store';
import { findMember } from '../user/members';

/**
 * Only the writer's id is kept. Name and picture are looked up at each reading, so they follow the
 * member's current profile.
 */
interface StoredComment extends Omit<CommentRecord, 'user'> {
  userId: number;
}

declare module '../core/db' {
  interface Db {
    /** By "kind/id". */
    reactions: Record<string, { comments: StoredComment[]; boosters: number[] }>;
  }
}

/** What is commented or boosted. `kind` is the type of a diary entry, or "streamitem". */
export interface Target {
  kind: string;
  id: number;
}

const keyOf = ({ kind, id }: Target) => `${kind}/${id}`;

/**
 * The new record is put into the database before it is returned, so that a caller's push or splice
 * reaches what is stored.
 */
function storedFor(db: Db, target: Target) {
  const stored = db.reactions[keyOf(target)] ?? { comments: [], boosters: [] };
  db.reactions[keyOf(target)] = stored;
  return stored;
}

/**
 * A comment or boost outlasts its member: once the lookup finds nobody, the name reads "Former
 * member".
 */
function reactor(db: Db, id: number): Reactor {
  const user = findMember(db, id)?.user;
  const [first_name, last_name] = user ? [user.firstname, user.lastname] : ['Former', 'member'];
  return { id, username: user?.username, first_name, last_name, image: user?.image ?? null };
}

const presentComment = (db: Db, { userId, ...comment }: StoredComment) => ({ ...comment, user: reactor(db, userId) });

export function addComment(db: Db, target: Target, userId: number, comment: string, at = now(db)): CommentRecord {
  // The app shows the time as it comes.
  const stored = { id: nextId(db), userId, comment, created_at: timestamp(at) };
  storedFor(db, target).comments.push(stored);
  return presentComment(db, stored);
}

/**
 * The member is taken out first and then perhaps added at the end, so boosting twice counts once.
 * With boosters 3 and 5, a boost by 3 gives 5, 3, and withdrawing it leaves 5.
 */
export function setBoost(db: Db, target: Target, userId: number, boosted: boolean): void {
  const stored = storedFor(db, target);
  stored.boosters = [...stored.boosters.filter((id) => id !== userId), ...(boosted ? [userId] : [])];
}

/** The services write an empty list as null. */
const listed = <Row>(rows: Row[]) => (rows.length > 0 ? rows : null) as Row[];

/**
 * Without a record both lists come out as null, while the counts are 0 and `pepped` is false.
 */
export function reactionsOf(db: Db, target: Target, viewerId: number): Reactions {
  const { comments = [], boosters = [] } = db.reactions[keyOf(target)] ?? {};
  return {
    comments: listed(comments.map((comment) => presentComment(db, comment))),
    comment_count: comments.length,
    pepps: listed(boosters.map((id) => ({ user: reactor(db, id) }))),
    pepp_count: boosters.length,
    pepped: boosters.includes(viewerId),
  };
}

/** The comment and boost routes under v3/<kind>/:id. `resolve` finds what the id names, or refuses. */
export function reactionRoutes(api: Api, kind: string, resolve: (call: Call) => Target & { ownerId: number }): void {
  // Nobody is told of their own reaction. For the feed, notice and target share a type such as
  // `stream_comment`; for the diary, the notice is `diary_comment` and the target keeps the kind
  // of the entry.
  function tellOwner({ db, me, params }: Call, ownerId: number, reaction: 'comment' | 'pepp', string: string): void {
    if (ownerId === me.user.id) return;
    const inFeed = kind === 'streamitem';
    const target = { id: params.number('id'), type: inFeed ? `stream_${reaction}` : kind, string: '' };
    notify(db, ownerId, me.user.id, { type: inFeed ? target.type : `diary_${reaction}`, string, target });
  }

  api.post(`v3/${kind}/:id/comment`, (call) => {
    const target = resolve(call);
    tellOwner(call, target.ownerId, 'comment', 'has commented on your training');
    return addComment(call.db, target, call.me.user.id, call.form.text('comment'));
  });

  // The same route gives and withdraws a boost, depending on the flag. The owner hears only of a
  // boost given.
  api.post(`v3/${kind}/:id/pepp`, (call) => {
    const target = resolve(call);
    call.form.text('pepp');
    setBoost(call.db, target, call.me.user.id, call.form.flag('pepp'));
    if (call.form.flag('pepp')) tellOwner(call, target.ownerId, 'pepp', 'has boosted your training');
  });

  api.delete(`v3/${kind}/:id/comment/:commentId`, (call) => {
    const target = resolve(call);
    const { comments } = storedFor(call.db, target);
    const index = comments.findIndex(({ id }) => id === call.params.number('commentId'));
    // An unknown comment has index -1 and must stop here, since `splice(-1, 1)` would remove the
    // last comment instead.
    const { userId } = found(comments[index], 'comment');
    // Both the writer of the comment and the owner of the target may remove it.
    if (![userId, target.ownerId].includes(call.me.user.id)) refuse(403, 403, "The comment is someone else's");
    comments.splice(index, 1);
  });
}
