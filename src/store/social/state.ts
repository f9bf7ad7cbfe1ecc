import type { ActionReducerMapBuilder } from '@reduxjs/toolkit';
import type { MessageInboxRecord } from '@/api/inbox/records';
import type { GroupApplication, GroupMember, GroupReference, SocialGroupRecord } from '@/api/social/groupRecords';
import type { GroupId, ItemFilter, LastId, SocialUser, StreamItemRecord, XpToplistEntry } from '@/api/social/records';

/** All that is held about the open group, as a change of group leaves it. */
export const emptyGroupContents = {
  /** Its items of every kind, or its workouts: `groupitemsFilter` says which. */
  groupitems: [] as StreamItemRecord[],
  groupitemsFilter: null as ItemFilter | null,
  groupitemsLastId: null as LastId,
  groupitemsLoading: false,
  postitems: [] as StreamItemRecord[],
  postitemsFilter: null as ItemFilter | null,
  postitemsLastId: null as LastId,
  postitemsLoading: false,
  groupMembers: [] as GroupMember[],
  groupMembersNextOffset: 0 as number | null,
  groupMembersLoading: false,
  groupMessages: [] as object[],
  groupMessagesNextOffset: 0 as number | null,
  groupMessagesLoading: false,
  groupApplications: [] as GroupApplication[],
  loadingGroupApplications: false,
  loadingGroup: false,
  sendingGroupMessage: false,
};

export const initialState = {
  streamitems: [] as StreamItemRecord[],
  streamitemsLastId: null as LastId,
  streamitemsLoading: false,
  refreshingItem: false,
  /** The lists keep a deleted post until their next load; its card draws nothing. */
  deletedPostIds: [] as number[],

  currentGroupId: null as GroupId | null,
  group: null as GroupReference | null,
  flowFilter: null as ItemFilter | null,
  ...emptyGroupContents,

  users: [] as SocialUser[],
  loadingFriends: false,
  facebookUsers: [] as SocialUser[],
  xpToplistUsers: [] as XpToplistEntry[],
  loadingFriendsXpToplist: false,
  /** The search whose answer is wanted. */
  searchText: null as string | null,
  searchResult: [] as SocialUser[],
  searchCount: undefined as number | undefined,
  searching: false,

  groups: [] as SocialGroupRecord[],
  loadingGroups: false,
  popularGroups: [] as SocialGroupRecord[],
  popularGroupsNextOffset: 0,
  loadingPopularGroups: false,
  latestGroups: [] as SocialGroupRecord[],
  latestGroupsNextOffset: 0,
  loadingLatestGroups: false,
  groupSearchText: null as string | null,
  groupSearchResult: [] as SocialGroupRecord[],
  groupSearchNextOffset: 0,
  searchingGroups: false,

  creatingGroup: false,
  invitingToGroup: false,
  deletingGroupMessage: false,
  promotingToAdmin: false,
  removingUserFromGroup: false,
  settingGroupNotifications: false,
  acceptingGroupApplication: false,
  rejectingGroupApplication: false,

  messageInbox: { conversations: [] } as MessageInboxRecord,
  loadingMessageInbox: false,
};

export type SocialState = typeof initialState;
export type SocialCases = ActionReducerMapBuilder<SocialState>;

type Flag = { [Key in keyof SocialState]: SocialState[Key] extends boolean ? Key : never }[keyof SocialState];

/** For a flag that one action raises and the others lower, and that is all they do. */
export function addFlagCases(builder: SocialCases, flag: Flag, ...actions: { type: string }[]): void {
  for (const [index, { type }] of actions.entries()) {
    builder.addCase(type, (state) => {
      state[flag] = index === 0;
    });
  }
}

/** Ids come as numbers and as text. */
export const isOpenGroup = (state: SocialState, id: GroupId): boolean => String(state.currentGroupId) === String(id);
