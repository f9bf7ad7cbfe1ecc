import { GetFriendsService } from '@/api/social/GetFriendsService';
import type { GroupId, UserId } from '@/api/social/records';
import { UserService } from '@/api/user/UserService';
import { tellFailed } from '../../dialogs';
import type { Thunk } from '../../types';
import { load, save } from '../../work';
import { CLEAR_SEARCH_RESULT, FRIENDS_LOADED, FRIENDS_XP_TOPLIST_LOADED, SEARCH_FINISHED, SEARCHING } from './reducer';

/** With a group, each friend comes with their standing in it. */
export const loadFriends = (groupId?: GroupId) =>
  load({
    request: GetFriendsService.loadFriends(groupId),
    loaded: ({ users }) => FRIENDS_LOADED({ users: users.map((user) => ({ ...user, is_friend: true })) }),
  });

export const loadFriendsXpToplist = () =>
  load({
    request: GetFriendsService.loadFriendsToplist('xp'),
    loaded: ({ users }) => FRIENDS_XP_TOPLIST_LOADED({ users }),
  });

export const searchUsers =
  (text: string): Thunk<boolean> =>
  async (dispatch) => {
    dispatch(SEARCHING({ text }));
    return !!(await dispatch(
      load({
        request: GetFriendsService.searchUsers(text),
        loaded: (found) => SEARCH_FINISHED({ ...found, text }),
        failed: () => SEARCH_FINISHED({ users: [], text }),
      }),
    ));
  };

export const clearSearchResult = () => CLEAR_SEARCH_RESULT();

export const sendFollowRequest = (userId: UserId) =>
  save({ request: UserService.sendFollow(userId), tell: tellFailed('social.errors.follow') });

export const sendUnfollowRequest = (userId: UserId) =>
  save({ request: UserService.sendUnfollow(userId), tell: tellFailed('social.errors.follow') });
