/*
 * Loads lists of members: friends, search results and the toplist. The first two share a shape,
 * while toplist entries carry `user_id` instead of `id` and need their own.
 */
import { path } from '../encoding';
import { request } from '../request';
import { listOf } from '../shape';
import { type GroupId, type SocialUser, toplistEntryShape, userShape, type XpToplistEntry } from './records';

const shape = { users: listOf(userShape) };

export const GetFriendsService = {
  loadFriends: (group_id?: GroupId) =>
    request<{ users: SocialUser[] }>('GET_FRIENDS', 'get', path`v3/friend`, { params: { group_id }, shape }),

  // Marked `unauthorized`, like the requests made before sign-in. The shape doesn't cover `count`,
  // which may be missing.
  searchUsers: (searchstring: string) =>
    request<{ users: SocialUser[]; count?: number }>('SEARCH_USERS', 'get', path`v3/friend/search`, {
      params: { searchstring },
      unauthorized: true,
      shape,
    }),

  loadFriendsToplist: (sort: 'xp') =>
    request<{ users: XpToplistEntry[] }>('GET_FRIENDS_TOPLIST', 'get', path`v3/friend/toplist`, {
      params: { sort },
      shape: { users: listOf(toplistEntryShape) },
    }),
};
