import { callApi } from '@/api/callApi';
import { GetFriendsService } from '@/api/social/GetFriendsService';
import type { GroupId, UserId } from '@/api/social/records';
import { UserService } from '@/api/user/UserService';
import type { Thunk } from '../../types';
import { submit } from '../submit';
import {
  CLEAR_SEARCH_RESULT,
  FOLLOW_REQUEST_SENT,
  FRIENDS_LOADED,
  FRIENDS_LOADING,
  FRIENDS_XP_TOPLIST_LOADED,
  FRIENDS_XP_TOPLIST_LOADING,
  SEARCH_FINISHED,
  SEARCHING,
  SENDING_FOLLOW_REQUEST,
  SENDING_STOP_FOLLOWING,
  STOP_FOLLOWING_SENT,
} from './reducer';

/** With a group, each friend comes with their standing in it. Tells whether the list arrived. */
export const loadFriends =
  (groupId?: GroupId): Thunk<boolean> =>
  async (dispatch, getState) => {
    dispatch(FRIENDS_LOADING());
    const { error, payload } = await callApi(dispatch, GetFriendsService.loadFriends(groupId));
    const users = error ? getState().social.users : payload.result.users.map((user) => ({ ...user, is_friend: true }));
    dispatch(FRIENDS_LOADED({ users }));
    return !error;
  };

export const loadFriendsXpToplist = (): Thunk => async (dispatch, getState) => {
  dispatch(FRIENDS_XP_TOPLIST_LOADING());
  const { error, payload } = await callApi(dispatch, GetFriendsService.loadFriendsToplist('xp'));
  dispatch(FRIENDS_XP_TOPLIST_LOADED({ users: error ? getState().social.xpToplistUsers : payload.result.users }));
};

export const searchUsers =
  (text: string): Thunk<boolean> =>
  async (dispatch) => {
    dispatch(SEARCHING({ text }));
    const { error, payload } = await callApi(dispatch, GetFriendsService.searchUsers(text));
    dispatch(SEARCH_FINISHED({ ...(error ? { users: [] } : payload.result), text }));
    return !error;
  };

export const clearSearchResult = () => CLEAR_SEARCH_RESULT();

export const sendFollowRequest = (userId: UserId) =>
  submit({
    request: UserService.sendFollow(userId),
    start: SENDING_FOLLOW_REQUEST(),
    end: FOLLOW_REQUEST_SENT(),
    alert: 'social.errors.follow',
  });

export const sendUnfollowRequest = (userId: UserId) =>
  submit({
    request: UserService.sendUnfollow(userId),
    start: SENDING_STOP_FOLLOWING(),
    end: STOP_FOLLOWING_SENT(),
    alert: 'social.errors.follow',
  });
