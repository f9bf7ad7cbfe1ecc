import { createAction } from '@reduxjs/toolkit';
import type { GroupApplication, GroupMember } from '@/api/social/groupRecords';
import type { GroupId } from '@/api/social/records';
import { type Offset, withPage } from '../../paging';
import { concernsOpenGroup } from '../group/reducer';
import type { SocialCases } from '../state';

type Page<Rows> = Rows & { groupId: GroupId; offset: number; nextOffset: Offset };

export const GROUP_MEMBERS_LOADED = createAction<Page<{ members: GroupMember[] }>>('SOCIAL_GROUP_MEMBERS_LOADED');
export const GROUP_MESSAGES_LOADED = createAction<Page<{ messages: object[] }>>('SOCIAL_GROUP_MESSAGES_LOADED');
export const GROUP_APPLICATIONS_LOADED = createAction<{ groupId: GroupId; applications: GroupApplication[] }>(
  'GROUP_APPLICATIONS_LOADED',
);

export function addGroupMembersCases(builder: SocialCases): void {
  builder
    .addCase(GROUP_MEMBERS_LOADED, (state, { payload }) => {
      const { offset } = payload;
      // Whoever joins meanwhile moves the others on, and some come again.
      const isNew = ({ user }: GroupMember) =>
        offset === 0 || state.groupMembers.every((held) => held.user.id !== user.id);
      const page = payload.members.filter(isNew);
      const members = withPage(state.groupMembers, state.groupMembersNextOffset, offset, page);
      if (!members || !concernsOpenGroup(state, payload.groupId)) return;
      state.groupMembers = members;
      state.groupMembersNextOffset = payload.nextOffset;
    })
    .addCase(GROUP_MESSAGES_LOADED, (state, { payload }) => {
      const messages = withPage(state.groupMessages, state.groupMessagesNextOffset, payload.offset, payload.messages);
      if (!messages || !concernsOpenGroup(state, payload.groupId)) return;
      state.groupMessages = messages;
      state.groupMessagesNextOffset = payload.nextOffset;
    })
    .addCase(GROUP_APPLICATIONS_LOADED, (state, { payload }) => {
      if (concernsOpenGroup(state, payload.groupId)) state.groupApplications = payload.applications;
    });
}
