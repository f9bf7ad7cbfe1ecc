import { createAction } from '@reduxjs/toolkit';
import type { GroupApplication, GroupMember } from '@/api/groups/records';
import type { GroupId } from '@/api/social/records';
import { type Offset, withPage } from '../../paging';
import type { SocialCases } from '../../slices/social';
import { concernsOpenGroup } from '../group/reducer';

type Page<Rows> = Rows & { groupId: GroupId; offset: number; nextOffset: Offset };

export const GROUP_MEMBERS_LOADED =
  createAction<Page<{ members: GroupMember[]; keepsRest?: boolean }>>('SOCIAL_GROUP_MEMBERS_LOADED');
export const GROUP_MESSAGES_LOADED = createAction<Page<{ messages: object[] }>>('SOCIAL_GROUP_MESSAGES_LOADED');
export const GROUP_APPLICATIONS_LOADED = createAction<{ groupId: GroupId; applications: GroupApplication[] }>(
  'GROUP_APPLICATIONS_LOADED',
);

const others = (members: readonly GroupMember[], than: readonly GroupMember[]) =>
  members.filter(({ user }) => than.every((other) => other.user.id !== user.id));

export function addGroupMembersCases(builder: SocialCases): void {
  builder
    .addCase(GROUP_MEMBERS_LOADED, (state, { payload }) => {
      const { offset, nextOffset, keepsRest } = payload;
      const { groupMembers: held, groupMembersNextOffset: due } = state;
      // Whoever joins meanwhile moves the others on, and some come again.
      const page = offset === 0 ? payload.members : others(payload.members, held);
      const members = withPage(held, due, offset, page);
      if (!members || !concernsOpenGroup(state, payload.groupId)) return;
      const end = keepsRest && nextOffset ? held.findIndex(({ user }) => user.id === page.at(-1)?.user.id) : -1;
      const rest = end < 0 ? [] : others(held.slice(end + 1), page);
      state.groupMembers = [...members, ...rest];
      state.groupMembersNextOffset =
        rest.length > 0 ? due && due + members.length + rest.length - held.length : nextOffset;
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
