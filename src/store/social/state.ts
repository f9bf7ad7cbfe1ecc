import type { ActionReducerMapBuilder } from '@reduxjs/toolkit';
import type { CommentRecord } from '@/api/diary/records';
import type { MessageInboxRecord } from '@/api/inbox/records';
import type { GroupApplication, GroupMember, GroupReference, SocialGroupRecord } from '@/api/social/groupRecords';
import type { GroupId, ItemFilter, LastId, SocialUser, StreamItemRecord, XpToplistEntry } from '@/api/social/records';
import type { ChatMessageRecord } from '../home/inbox/conversation';

/** All that is held about the open group, as a change of group leaves it. */
export const emptyGroupContents = {
  /** Its items of every kind, or its workouts: `groupitemsFilter` says which. */
  groupitems: [] as StreamItemRecord[],
  groupitemsFilter: null as ItemFilter | null,
  groupitemsLastId: null as LastId,
  postitems: [] as StreamItemRecord[],
  postitemsFilter: null as ItemFilter | null,
  postitemsLastId: null as LastId,
  groupMembers: [] as GroupMember[],
  groupMembersNextOffset: 0 as number | null,
  groupMessages: [] as object[],
  groupMessagesNextOffset: 0 as number | null,
  groupApplications: [] as GroupApplication[],
};

export const initialState = {
  streamitems: [] as StreamItemRecord[],
  streamitemsLastId: null as LastId,
  /** The lists keep a deleted post until their next load; its card draws nothing. */
  deletedPostIds: [] as number[],

  /** The member's own comments and removals since the start, which a list may not hold yet. */
  sentComments: [] as { thread: string; comment: CommentRecord }[],
  removedCommentIds: [] as number[],
  unsentComments: {} as Record<string, string>,

  currentGroupId: null as GroupId | null,
  group: null as GroupReference | null,
  flowFilter: null as ItemFilter | null,
  ...emptyGroupContents,

  users: [] as SocialUser[],
  facebookUsers: [] as SocialUser[],
  xpToplistUsers: [] as XpToplistEntry[],
  /** The search whose answer is wanted. */
  searchText: null as string | null,
  searchResult: [] as SocialUser[],
  searchCount: undefined as number | undefined,

  groups: [] as SocialGroupRecord[],
  popularGroups: [] as SocialGroupRecord[],
  popularGroupsNextOffset: 0,
  latestGroups: [] as SocialGroupRecord[],
  latestGroupsNextOffset: 0,
  groupSearchText: null as string | null,
  groupSearchResult: [] as SocialGroupRecord[],
  groupSearchNextOffset: 0,

  messageInbox: { conversations: [] } as MessageInboxRecord,
  /** Messages that the service has not shown yet, newest first, by the other member's id. Never saved: they hold photos. */
  outgoing: {} as Record<number, ChatMessageRecord[]>,
};

export type SocialState = typeof initialState;
export type SocialCases = ActionReducerMapBuilder<SocialState>;

/** Ids come as numbers and as text. */
export const isOpenGroup = (state: SocialState, id: GroupId): boolean => String(state.currentGroupId) === String(id);
