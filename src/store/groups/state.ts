import type { GroupApplication, GroupMember, GroupReference, SocialGroupRecord } from '@/api/groups/records';
import type { GroupId, ItemFilter, LastId, StreamItemRecord } from '@/api/social/records';
import type { SocialState } from '../slices/social';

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

export const initialGroupsState = {
  currentGroupId: null as GroupId | null,
  group: null as GroupReference | null,
  flowFilter: null as ItemFilter | null,
  ...emptyGroupContents,

  groups: [] as SocialGroupRecord[],
  popularGroups: [] as SocialGroupRecord[],
  popularGroupsNextOffset: 0,
  latestGroups: [] as SocialGroupRecord[],
  latestGroupsNextOffset: 0,
  groupSearchText: null as string | null,
  groupSearchResult: [] as SocialGroupRecord[],
  groupSearchNextOffset: 0,
};

/** Ids come as numbers and as text. */
export const isOpenGroup = (state: SocialState, id: GroupId): boolean => String(state.currentGroupId) === String(id);
