/*
 * Stores the loaded members, messages and applications of the open group. Pages of members and
 * messages are first fitted to the rows and next offset already held; a page that yields no rows
 * to store, or that belongs to another group, changes nothing. Applications come as a whole and
 * replace the former ones.
 */
import { createAction } from '@reduxjs/toolkit';
import type { GroupApplication, GroupMember } from '@/api/groups/records';
import type { GroupId } from '@/api/social/records';
import { type Offset, withNewStart, withPage } from '../../paging';
import type { SocialCases } from '../../slices/social';
import { concernsOpenGroup } from '../group/reducer';

type Page<Rows> = Rows & { groupId: GroupId; offset: number; nextOffset: Offset };

export const GROUP_MEMBERS_LOADED =
  createAction<Page<{ members: GroupMember[]; keepsRest?: boolean }>>('SOCIAL_GROUP_MEMBERS_LOADED');
export const GROUP_MESSAGES_LOADED = createAction<Page<{ messages: object[] }>>('SOCIAL_GROUP_MESSAGES_LOADED');
export const GROUP_APPLICATIONS_LOADED = createAction<{ groupId: GroupId; applications: GroupApplication[] }>(
  'GROUP_APPLICATIONS_LOADED',
);

const keyOf = ({ user }: GroupMember) => user.id;

export function addGroupMembersCases(builder: SocialCases): void {
  builder
    .addCase(GROUP_MEMBERS_LOADED, (state, { payload }) => {
      const { groupId, members: page, offset, nextOffset, keepsRest } = payload;
      const { groupMembers: held, groupMembersNextOffset: next } = state;
      // With keepsRest, the helper settles both the rows and the next offset, since rows beyond
      // the new first page may stay. Otherwise the page's own next offset is taken over.
      const { items, due } = keepsRest
        ? withNewStart(held, next, page, nextOffset, keyOf)
        : { items: withPage(held, next, offset, page, keyOf), due: nextOffset };
      // Rows and offset are stored together or not at all, because the next page is fitted by
      // both.
      if (!items || !concernsOpenGroup(state, groupId)) return;
      state.groupMembers = items;
      state.groupMembersNextOffset = due;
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
