/*
 * Holds the member's own groups and three paged lists of groups in the social state. A page names
 * its list, and a table gives the field with that list's next offset, so one case serves all
 * three.
 */
import { createAction } from '@reduxjs/toolkit';
import type { GroupsPage, SocialGroupRecord } from '@/api/groups/records';
import { withPage } from '../../paging';
import type { SocialCases } from '../../slices/social';

const nextOffsets = {
  popularGroups: 'popularGroupsNextOffset',
  latestGroups: 'latestGroupsNextOffset',
  groupSearchResult: 'groupSearchNextOffset',
} as const;

export type GroupList = keyof typeof nextOffsets;

interface LoadedPage {
  list: GroupList;
  offset: number;
  page: GroupsPage;
  /** What was searched for. */
  text?: string;
}

export const GROUPS_LOADED = createAction<{ groups: SocialGroupRecord[] }>('SOCIAL_GROUPS_LOADED');
export const GROUPS_PAGE_LOADED = createAction<LoadedPage>('SOCIAL_GROUPS_PAGE_LOADED');
export const SEARCHING_GROUPS = createAction<{ text: string }>('SOCIAL_SEARCHING_GROUPS');
export const CLEAR_GROUP_SEARCH_RESULT = createAction('SOCIAL_CLEAR_GROUP_SEARCH_RESULT');

export function addGroupListsCases(builder: SocialCases): void {
  builder
    .addCase(GROUPS_LOADED, (state, { payload }) => {
      state.groups = payload.groups;
    })
    .addCase(GROUPS_PAGE_LOADED, (state, { payload: { list, offset, page, text } }) => {
      // After a search for "yoga" and then one for "run", a late page for "yoga" stops here. Pages
      // without a text skip the check.
      if (text !== undefined && text !== state.groupSearchText) return;
      const next = nextOffsets[list];
      const groups = withPage(state[list], state[next], offset, page.groups);
      if (!groups) return;
      state[list] = groups;
      // A page without a next offset stores 0, the value from before the first load.
      state[next] = page.next_offset ?? 0;
    })
    .addCase(SEARCHING_GROUPS, (state, { payload }) => {
      state.groupSearchText = payload.text;
    })
    .addCase(CLEAR_GROUP_SEARCH_RESULT, (state) => {
      // With null here, a page of the cleared search that arrives later no longer matches and is
      // dropped.
      state.groupSearchText = null;
      state.groupSearchResult = [];
      state.groupSearchNextOffset = 0;
    });
}
