/*
 * Keeps which group is open in the social state. Opening another group stores its reference at
 * once and empties what was held about the former one. The loaded record then replaces that
 * reference, unless a different group has been opened meanwhile.
 */
import { createAction } from '@reduxjs/toolkit';
import type { GroupReference, SocialGroupRecord } from '@/api/groups/records';
import type { GroupId } from '@/api/social/records';
import type { SocialCases, SocialState } from '../../slices/social';
import { emptyGroupContents, isOpenGroup } from '../state';

export const SET_CURRENT_GROUP = createAction<{ group: GroupReference }>('SOCIAL_SET_CURRENT_GROUP');
export const GROUP_LOADED = createAction<{ groupId: GroupId; group: SocialGroupRecord }>('SOCIAL_GROUP_LOADED');

/**
 * With no group open, every id passes, so a record loaded on its own is still stored.
 */
export const concernsOpenGroup = (state: SocialState, id: GroupId): boolean =>
  state.currentGroupId === null || isOpenGroup(state, id);

export function addGroupCases(builder: SocialCases): void {
  builder
    .addCase(SET_CURRENT_GROUP, (state, { payload: { group } }) =>
      isOpenGroup(state, group.id) ? state : { ...state, ...emptyGroupContents, currentGroupId: group.id, group },
    )
    .addCase(GROUP_LOADED, (state, { payload: { groupId, group } }) => {
      if (!concernsOpenGroup(state, groupId)) return;
      state.group = group;
      // An edition's key only finds its group. The feed and the members are asked for by the group's own id.
      if (state.currentGroupId !== null) state.currentGroupId = group.id;
    });
}
