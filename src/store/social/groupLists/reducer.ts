import { createAction } from '@reduxjs/toolkit';
import type { GroupsPage, SocialGroupRecord } from '@/api/social/groupRecords';
import { withPage } from '../../home/kinds';
import { addFlagCases, type SocialCases, type SocialState } from '../state';

export interface GroupsAnswer {
  offset: number;
  /** Missing after a failure. */
  page?: GroupsPage;
}

export const LOADING_GROUPS = createAction('SOCIAL_LOADING_GROUPS');
export const GROUPS_LOADED = createAction<{ groups: SocialGroupRecord[] }>('SOCIAL_GROUPS_LOADED');
export const LOADING_POPULAR_GROUPS = createAction('SOCIAL_LOADING_POPULAR_GROUPS');
export const POPULAR_GROUPS_LOADED = createAction<GroupsAnswer>('SOCIAL_POPULAR_GROUPS_LOADED');
export const LOADING_LATEST_GROUPS = createAction('SOCIAL_LOADING_LATEST_GROUPS');
export const LATEST_GROUPS_LOADED = createAction<GroupsAnswer>('SOCIAL_LATEST_GROUPS_LOADED');
export const SEARCHING_GROUPS = createAction<{ text: string }>('SOCIAL_SEARCHING_GROUPS');
export const GROUP_SEARCH_DONE = createAction<GroupsAnswer & { text: string }>('SOCIAL_GROUP_SEARCH_DONE');
export const CLEAR_GROUP_SEARCH_RESULT = createAction('SOCIAL_CLEAR_GROUP_SEARCH_RESULT');

const lists = {
  popularGroups: { due: 'popularGroupsNextOffset', loading: 'loadingPopularGroups' },
  latestGroups: { due: 'latestGroupsNextOffset', loading: 'loadingLatestGroups' },
  groupSearchResult: { due: 'groupSearchNextOffset', loading: 'searchingGroups' },
} as const;

/** A failure keeps the list, and stops its paging. */
function takeAnswer(state: SocialState, list: keyof typeof lists, { offset, page }: GroupsAnswer): void {
  const { due, loading } = lists[list];
  state[loading] = false;
  const groups = page ? withPage(state[list], state[due], offset, page.groups) : state[list];
  if (!groups) return;
  state[list] = groups;
  state[due] = page?.next_offset ?? 0;
}

export function addGroupListsCases(builder: SocialCases): void {
  addFlagCases(builder, 'loadingGroups', LOADING_GROUPS);
  addFlagCases(builder, 'loadingPopularGroups', LOADING_POPULAR_GROUPS);
  addFlagCases(builder, 'loadingLatestGroups', LOADING_LATEST_GROUPS);
  builder
    .addCase(GROUPS_LOADED, (state, { payload }) => {
      state.groups = payload.groups;
      state.loadingGroups = false;
    })
    .addCase(POPULAR_GROUPS_LOADED, (state, { payload }) => takeAnswer(state, 'popularGroups', payload))
    .addCase(LATEST_GROUPS_LOADED, (state, { payload }) => takeAnswer(state, 'latestGroups', payload))
    .addCase(SEARCHING_GROUPS, (state, { payload }) => {
      state.groupSearchText = payload.text;
      state.searchingGroups = true;
    })
    .addCase(GROUP_SEARCH_DONE, (state, { payload }) => {
      if (payload.text === state.groupSearchText) takeAnswer(state, 'groupSearchResult', payload);
    })
    .addCase(CLEAR_GROUP_SEARCH_RESULT, (state) => {
      state.groupSearchText = null;
      state.groupSearchResult = [];
      state.groupSearchNextOffset = 0;
      state.searchingGroups = false;
    });
}
