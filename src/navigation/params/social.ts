import type { BoostRecord, CommentRecord } from '@/api/diary/records';
import type { SocialUser } from '@/api/social/records';
import type { CommentedItem, CommentedItemInfo } from '@/features/social/commentedItem';
import type { CommentTarget } from '@/store/social/comments/reducer';
import { type Id, type InModal, route, type TabStart, type WithTopTabs } from '../route';

interface CommentsParams extends InModal {
  id?: Id;
  /** What `id` names: "streamitem", "stream_comment", "stream_pepp" or "workout". */
  parentType?: string;
  item?: CommentedItem;
  comments?: readonly CommentRecord[];
  /** The item's owner, or the id to load them by. */
  user?: Partial<SocialUser> & { id: number };
  userId?: Id;
  callerName?: string;
  /** Nothing where the item leads nowhere. */
  getItemLinkTitle?(info: CommentedItemInfo): string | undefined;
  onItemPressed?(info: CommentedItemInfo, callerName?: string): void;
  /** Has the caller ask for the comments again. It hands them over to the open screen. */
  refresh?(): unknown;
  /** Where the caller posts the comments, unless that follows from the item. */
  target?: CommentTarget;
  /** With these two the caller sends the requests, reports a failure and tells how it went. */
  onUploadComment?(text: string): Promise<boolean>;
  onDeleteComment?(commentId: number): Promise<boolean>;
}

export const socialRoutes = {
  /** Also the first screen of the discover tab. */
  socialStart: route<(TabStart & WithTopTabs) | undefined>(),
  friend: route<InModal & { userId: Id }>(),
  friends: route<{ isStandAlone?: boolean } | undefined>(),
  comments: route<CommentsParams>(),
  /** With its `target`, the list follows the item's card. */
  boosts: route<{ boosts?: readonly BoostRecord[]; target?: CommentTarget }>(),
  stream_item: route<InModal & { id: Id }>(),
};
