import { createAction } from '@reduxjs/toolkit';
import type { GroupApplication, GroupMember } from '@/api/social/groupRecords';
import type { GroupId } from '@/api/social/records';
import { type Offset, withPage } from '../../home/kinds';
import { concernsOpenGroup } from '../group/reducer';
import { addFlagCases, type SocialCases } from '../state';

type Page<Rows> = Rows & { groupId: GroupId; offset: number; nextOffset: Offset };

export const LOADING_GROUP_MEMBERS = createAction('SOCIAL_LOADING_GROUP_MEMBERS');
export const GROUP_MEMBERS_LOADED = createAction<Page<{ members: GroupMember[] }>>('SOCIAL_GROUP_MEMBERS_LOADED');
export const GROUP_MEMBERS_LOADING_FAILED = createAction('SOCIAL_GROUP_MEMBERS_LOADING_FAILED');
export const LOADING_GROUP_MESSAGES = createAction('SOCIAL_LOADING_GROUP_MESSAGES');
export const GROUP_MESSAGES_LOADED = createAction<Page<{ messages: object[] }>>('SOCIAL_GROUP_MESSAGES_LOADED');
export const GROUP_MESSAGES_LOADING_FAILED = createAction('SOCIAL_GROUP_MESSAGES_LOADING_FAILED');
export const LOADING_GROUP_APPLICATIONS = createAction('LOADING_GROUP_APPLICATIONS');
export const GROUP_APPLICATIONS_LOADED = createAction<{ groupId: GroupId; applications: GroupApplication[] }>(
  'GROUP_APPLICATIONS_LOADED',
);
export const GROUP_APPLICATIONS_ERROR = createAction<{ groupId: GroupId }>('GROUP_APPLICATIONS_ERROR');
export const POSTING_ADMIN_PROMOTION = createAction('SOCIAL_POSTING_ADMIN_PROMOTION');
export const ADMIN_PROMOTION_SENT = createAction('SOCIAL_ADMIN_PROMOTION_SENT');
export const ADMIN_PROMOTION_FAILED = createAction('SOCIAL_ADMIN_PROMOTION_FAILED');
export const DELETING_USER_FROM_GROUP = createAction('SOCIAL_DELETING_USER_FROM_GROUP');
export const USER_DELETED_FROM_GROUP = createAction('SOCIAL_USER_DELETED_FROM_GROUP');
export const DELETING_USER_FAILED = createAction('SOCIAL_DELETING_USER_FAILED');
export const ACCEPTING_GROUP_APPLICATION = createAction('ACCEPTING_GROUP_APPLICATION');
export const ACCEPT_GROUP_APPLICATION_SUCCESS = createAction('ACCEPT_GROUP_APPLICATION_SUCCESS');
export const ACCEPT_GROUP_APPLICATION_ERROR = createAction('ACCEPT_GROUP_APPLICATION_ERROR');
export const REJECTING_GROUP_APPLICATION = createAction('REJECTING_GROUP_APPLICATION');
export const REJECT_GROUP_APPLICATION_SUCCESS = createAction('REJECT_GROUP_APPLICATION_SUCCESS');
export const REJECT_GROUP_APPLICATION_ERROR = createAction('REJECT_GROUP_APPLICATION_ERROR');

export function addGroupMembersCases(builder: SocialCases): void {
  addFlagCases(builder, 'groupMembersLoading', LOADING_GROUP_MEMBERS, GROUP_MEMBERS_LOADING_FAILED);
  addFlagCases(builder, 'groupMessagesLoading', LOADING_GROUP_MESSAGES, GROUP_MESSAGES_LOADING_FAILED);
  addFlagCases(builder, 'loadingGroupApplications', LOADING_GROUP_APPLICATIONS);
  addFlagCases(builder, 'promotingToAdmin', POSTING_ADMIN_PROMOTION, ADMIN_PROMOTION_SENT, ADMIN_PROMOTION_FAILED);
  addFlagCases(
    builder,
    'removingUserFromGroup',
    DELETING_USER_FROM_GROUP,
    USER_DELETED_FROM_GROUP,
    DELETING_USER_FAILED,
  );
  addFlagCases(
    builder,
    'acceptingGroupApplication',
    ACCEPTING_GROUP_APPLICATION,
    ACCEPT_GROUP_APPLICATION_SUCCESS,
    ACCEPT_GROUP_APPLICATION_ERROR,
  );
  addFlagCases(
    builder,
    'rejectingGroupApplication',
    REJECTING_GROUP_APPLICATION,
    REJECT_GROUP_APPLICATION_SUCCESS,
    REJECT_GROUP_APPLICATION_ERROR,
  );
  builder
    .addCase(GROUP_MEMBERS_LOADED, (state, { payload }) => {
      state.groupMembersLoading = false;
      const members = withPage(state.groupMembers, state.groupMembersNextOffset, payload.offset, payload.members);
      if (!members || !concernsOpenGroup(state, payload.groupId)) return;
      state.groupMembers = members;
      state.groupMembersNextOffset = payload.nextOffset;
    })
    .addCase(GROUP_MESSAGES_LOADED, (state, { payload }) => {
      state.groupMessagesLoading = false;
      const messages = withPage(state.groupMessages, state.groupMessagesNextOffset, payload.offset, payload.messages);
      if (!messages || !concernsOpenGroup(state, payload.groupId)) return;
      state.groupMessages = messages;
      state.groupMessagesNextOffset = payload.nextOffset;
    })
    .addCase(GROUP_APPLICATIONS_LOADED, (state, { payload }) => {
      state.loadingGroupApplications = false;
      if (concernsOpenGroup(state, payload.groupId)) state.groupApplications = payload.applications;
    })
    .addCase(GROUP_APPLICATIONS_ERROR, (state, { payload }) => {
      state.loadingGroupApplications = false;
      if (concernsOpenGroup(state, payload.groupId)) state.groupApplications = [];
    });
}
