/*
 * Loads another member's profile for the friend screens and sends what can be done there:
 * comments, boosts, follow requests and their withdrawal. Each of these actions is given a reload
 * to follow it, `refreshItem` for a single stream item or `loadUser` for the whole profile, so the
 * screen shows the service's state and not a local guess. The follow actions pass on their
 * optional `leave`; when it is undefined, the default of `loadUser` applies and the screen is
 * popped.
 */
import { callApi } from '@/api/callApi';
import { GetFriendsFlowService } from '@/api/social/GetFriendsFlowService';
import type { ProfileRecord, UserId } from '@/api/social/records';
import { UserService } from '@/api/user/UserService';
import { strings } from '@/i18n/strings';
import { ReactNavigationActions } from '@/navigation/ReactNavigationActions';
import { showMessage } from '../alerts';
import { withoutState } from '../home/kinds';
import { reactionsOf } from '../social/reactions';
import { submit } from '../social/submit';
import type { Thunk } from '../types';
import {
  FOLLOW_REQUEST_SENT,
  ITEM_REFRESHED,
  ITEM_REFRESHING,
  ITEM_REFRESHING_FAILED,
  SENDING_FOLLOW_REQUEST,
  SENDING_STOP_FOLLOWING,
  STOP_FOLLOWING_SENT,
  USER_LOADED,
  USER_LOADING,
  USER_LOADING_FAILED,
} from './reducer';

/** A member's profile. The alert after a failure closes the profile screen, or calls `leave` in its place. */
export const loadUser =
  (userId: UserId, leave = ReactNavigationActions.pop): Thunk =>
  async (dispatch) => {
    // Ended below by either `USER_LOADED` or `USER_LOADING_FAILED`, so the loading state does not
    // outlast the answer.
    dispatch(USER_LOADING());
    const { error, payload } = await callApi(dispatch, UserService.getUserProfile<ProfileRecord>(userId));
    if (error) {
      dispatch(USER_LOADING_FAILED());
      showMessage(strings('failed'), strings('social.errors.load_friend'), leave);
      return;
    }
    const { user, stream_items: page, stat_weeks } = payload.result;
    // A profile without stream items is stored with an empty list and no `lastId`, and a null
    // `stat_weeks` becomes undefined.
    dispatch(USER_LOADED({ user, items: page?.items ?? [], lastId: page?.last_id, stats: stat_weeks ?? undefined }));
  };

/**
 * Makes the same request as `loadUser` but dispatches none of the `USER_` actions and shows no
 * alert here; the result goes to the caller.
 */
export const loadUser_nostate = (userId: UserId) => withoutState(UserService.getUserProfile<ProfileRecord>(userId));

export const refreshItem =
  (itemId: number, userId: UserId): Thunk =>
  async (dispatch) => {
    dispatch(ITEM_REFRESHING());
    const { error, payload } = await callApi(dispatch, GetFriendsFlowService.loadOne(itemId));
    // A failure only ends the refreshing and raises no alert. The `userId` travels with the item,
    // so the reducer can tell whose profile it belongs to.
    dispatch(error ? ITEM_REFRESHING_FAILED() : ITEM_REFRESHED({ item: payload.result, userId }));
  };

/**
 * Shared by the reactions and the two follow actions, so their alerts carry the same title.
 */
const alertTitle = 'social.errors.title';
const react = reactionsOf('FRIENDS', alertTitle);

/**
 * The refresh is built here but not dispatched; `react` receives it as a thunk to run.
 */
export const sendCommentAndReloadItem = (itemId: number, text: string, userId: UserId) =>
  react.comment(itemId, text, refreshItem(itemId, userId));

/**
 * Takes two ids of the same type: the comment's first, then that of the item it stands under,
 * which is the one refreshed.
 */
export const deleteCommentAndReloadItem = (commentId: number, itemId: number, userId: UserId) =>
  react.deleteComment(commentId, itemId, refreshItem(itemId, userId));

export const sendBoostAndReloadItem = (itemId: number, boosted: boolean, userId: UserId) =>
  react.boost(itemId, boosted, refreshItem(itemId, userId));

/** Asks to follow a member, or accepts their request. */
export const sendFollowRequest = (userId: UserId, leave?: () => void) =>
  submit({
    request: UserService.sendFollow(userId),
    start: SENDING_FOLLOW_REQUEST(),
    end: FOLLOW_REQUEST_SENT(),
    alertTitle,
    alert: 'social.errors.follow',
    after: loadUser(userId, leave),
  });

/** Stops following a member, or withdraws the request to. */
export const sendUnfollowRequest = (userId: UserId, leave?: () => void) =>
  submit({
    request: UserService.sendUnfollow(userId),
    start: SENDING_STOP_FOLLOWING(),
    end: STOP_FOLLOWING_SENT(),
    alertTitle,
    alert: 'social.errors.follow',
    after: loadUser(userId, leave),
  });
