/*
 * Serves the feed: a page of items, a single item, its removal and its reactions. The routes find
 * items through the stream's own functions, so removed items stay hidden from all of them.
 */
import type { Api } from '../core/area';
import { refuse } from '../core/refusal';
import { reactionRoutes } from '../diary/reactions';
import { isIn } from '../groups/groups';
import { areFriends } from './friendships';
import { findItem, pageOf, presentItem, targetOf } from './stream';

export function feedRoutes(api: Api): void {
  api.get('v5/streamitem', ({ db, me: { user }, query }) => {
    // The field must be present but may match nothing; pageOf then starts from the newest item.
    if (!query.has('last_id')) refuse(400, 1, '"last_id" is missing');
    // Group posts follow membership of the group, even when a friend wrote them. Everything else
    // follows friendship.
    return pageOf(db, user.id, query, ({ type, userId, groupId = 0 }) =>
      type === 'group_post' ? isIn(db, groupId, user.id) : userId === user.id || areFriends(db, user.id, userId),
    );
  });

  api.get('v5/streamitem/:id', ({ db, me, params }) => presentItem(db, findItem(db, params.number('id')), me.user.id));

  api.delete('v5/streamitem/:id', ({ db, me, params }) => {
    const item = findItem(db, params.number('id'));
    if (item.userId !== me.user.id) refuse(403, 403, "The item is someone else's");
    item.removed = true;
  });

  reactionRoutes(api, 'streamitem', ({ db, params }) => {
    const item = findItem(db, params.number('id'));
    // An item that shows a diary entry resolves to the entry's own target, so reactions given here
    // appear in the diary too.
    return { ...targetOf(item), ownerId: item.userId };
  });
}
