import { createAction } from '@reduxjs/toolkit';
import type { GroupReference, SocialGroupRecord } from '@/api/social/groupRecords';
import type { GroupId } from '@/api/social/records';
import { addFlagCases, emptyGroupContents, isOpenGroup, type SocialCases, type SocialState } from '../state';

export const SET_CURRENT_GROUP = createAction<{ group: GroupReference }>('SOCIAL_SET_CURRENT_GROUP');
export const LOADING_GROUP = createAction<{ groupId: GroupId }>('SOCIAL_LOADING_GROUP');
/** Carries no group after a failure. */
export const GROUP_LOADED = createAction<{ groupId: GroupId; group?: SocialGroupRecord }>('SOCIAL_GROUP_LOADED');
export const SETTING_GROUP_NOTIFICATIONS = createAction('SOCIAL_SETTING_GROUP_NOTIFICATIONS');
export const GROUP_NOTIFICATIONS_SET = createAction('SOCIAL_GROUP_NOTIFICATIONS_SET');
export const JOINING_GROUP = createAction('SOCIAL_JOINING_GROUP');
export const GROUP_JOINED = createAction('SOCIAL_GROUP_JOINED');
export const JOINING_GROUP_FAILED = createAction('SOCIAL_JOINING_GROUP_FAILED');
export const LEAVING_GROUP = createAction('SOCIAL_LEAVING_GROUP');
export const GROUP_LEFT = createAction<{ groupId: GroupId }>('SOCIAL_GROUP_LEFT');
export const LEAVING_GROUP_FAILED = createAction('SOCIAL_LEAVING_GROUP_FAILED');
export const CREATING_GROUP = createAction('SOCIAL_CREATING_GROUP');
export const GROUP_CREATED = createAction('SOCIAL_GROUP_CREATED');
export const SENDING_GROUP_INVITATION = createAction('SOCIAL_SENDING_GROUP_INVITATION');
export const GROUP_INVITATION_SENT = createAction('SOCIAL_GROUP_INVITATION_SENT');

/** A group that was opened by an edition's key answers to its own id too, once it has loaded. */
export const concernsOpenGroup = (state: SocialState, id: GroupId): boolean =>
  state.currentGroupId === null || isOpenGroup(state, id) || String(state.group?.id) === String(id);

export function addGroupCases(builder: SocialCases): void {
  addFlagCases(builder, 'settingGroupNotifications', SETTING_GROUP_NOTIFICATIONS, GROUP_NOTIFICATIONS_SET);
  addFlagCases(builder, 'creatingGroup', CREATING_GROUP, GROUP_CREATED);
  addFlagCases(builder, 'invitingToGroup', SENDING_GROUP_INVITATION, GROUP_INVITATION_SENT);
  builder
    .addCase(SET_CURRENT_GROUP, (state, { payload: { group } }) =>
      isOpenGroup(state, group.id) ? state : { ...state, ...emptyGroupContents, currentGroupId: group.id, group },
    )
    .addCase(LOADING_GROUP, (state, { payload }) => {
      if (concernsOpenGroup(state, payload.groupId)) state.loadingGroup = true;
    })
    .addCase(GROUP_LOADED, (state, { payload }) => {
      if (!concernsOpenGroup(state, payload.groupId)) return;
      state.group = payload.group ?? state.group;
      state.loadingGroup = false;
    });
}
