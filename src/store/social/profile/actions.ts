import { GetFriendsFlowService } from '@/api/social/GetFriendsFlowService';
import type { UserId } from '@/api/social/records';
import { UserService } from '@/api/user/UserService';
import { strings } from '@/i18n/strings';
import { ReactNavigationActions } from '@/navigation/ReactNavigationActions';
import { showMessage, tellFailed } from '../../dialogs';
import { deletion } from '../../sending';
import { load, save } from '../../work';
import { reactionsOf } from '../reactions';
import { ITEM_REFRESHED, USER_LOADED } from './reducer';

/** Loads a member's profile anew. After a failure, the one on show stays. */
export const refreshUser = (userId: UserId, tell?: () => void) =>
  load({
    request: UserService.getProfileOf(userId),
    loaded: ({ user, stream_items: page, stat_weeks }) =>
      USER_LOADED({
        // Filed under the id that the screen asked for.
        user: { ...user, id: Number(userId) },
        items: page?.items ?? [],
        lastId: page?.last_id,
        stats: stat_weeks ?? undefined,
      }),
    tell,
  });

/** A member's profile. The alert after a failure closes the profile screen, or calls `leave` in its place. */
export const loadUser = (userId: UserId, leave = ReactNavigationActions.pop) =>
  refreshUser(userId, () => showMessage(strings('failed'), strings('social.errors.load_friend'), leave));

export const loadUser_nostate = (userId: UserId) => load({ request: UserService.getProfileOf(userId) });

export const refreshItem = (itemId: number, userId: UserId) =>
  load({ request: GetFriendsFlowService.loadOne(itemId), loaded: (item) => ITEM_REFRESHED({ item, userId }) });

const alertTitle = 'social.errors.title';
const react = reactionsOf(alertTitle);

export const sendCommentAndReloadItem = (itemId: number, text: string, userId: UserId) =>
  react.comment(itemId, text, refreshItem(itemId, userId));

export const deleteCommentAndReloadItem = (commentId: number, itemId: number, userId: UserId) =>
  react.deleteComment(commentId, itemId, refreshItem(itemId, userId));

export const sendBoostAndReloadItem = (itemId: number, boosted: boolean, userId: UserId) =>
  react.boost(itemId, boosted, refreshItem(itemId, userId));

const tell = tellFailed('social.errors.follow', alertTitle);

/** Asks to follow a member, or accepts their request. */
export const sendFollowRequest = (userId: UserId, leave?: () => void) =>
  save({ request: UserService.sendFollow(userId), saved: () => loadUser(userId, leave), tell });

/** Stops following a member, or withdraws the request to. */
export const sendUnfollowRequest = (userId: UserId, leave?: () => void) =>
  save({ request: deletion(UserService.sendUnfollow(userId)), saved: () => loadUser(userId, leave), tell });
