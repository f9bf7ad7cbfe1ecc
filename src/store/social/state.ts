import type { CommentRecord } from '@/api/diary/records';
import type { LastId, SocialUser, StreamItemRecord, XpToplistEntry } from '@/api/social/records';

export const initialFeedState = {
  streamitems: [] as StreamItemRecord[],
  streamitemsLastId: null as LastId,
  /** The lists keep a deleted post until their next load; its card draws nothing. */
  deletedPostIds: [] as number[],

  /** The member's own comments and removals since the start, which a list may not hold yet. */
  sentComments: [] as { thread: string; comment: CommentRecord; hasArrived?: boolean }[],
  removedCommentIds: [] as number[],
  unsentComments: {} as Record<string, string>,

  users: [] as SocialUser[],
  facebookUsers: [] as SocialUser[],
  xpToplistUsers: [] as XpToplistEntry[],
  /** The search whose answer is wanted. */
  searchText: null as string | null,
  searchResult: [] as SocialUser[],
  searchCount: undefined as number | undefined,
};
