/*
 * Builds the thunks that fetch lists of groups and hand each answer to the list reducer. The three
 * paged lists share one helper, which sends the requested offset along with the page so that the
 * reducer can place it. A search records its text first, and its page carries that text back.
 */
import { GetGroupsService } from '@/api/groups/GetGroupsService';
import type { GroupsPage } from '@/api/groups/records';
import type { RequestDescriptor } from '@/api/request';
import type { Thunk } from '../../types';
import { load } from '../../work';
import {
  CLEAR_GROUP_SEARCH_RESULT,
  GROUPS_LOADED,
  GROUPS_PAGE_LOADED,
  type GroupList,
  SEARCHING_GROUPS,
} from './reducer';

/** The member's own groups. */
export const loadGroups = () =>
  load({
    request: GetGroupsService.getGroups(),
    loaded: ({ socialgroups }) => GROUPS_LOADED({ groups: socialgroups }),
  });

const loadPage = (list: GroupList, offset: number, request: RequestDescriptor<{ result: GroupsPage }>, text?: string) =>
  load({ request, loaded: (page) => GROUPS_PAGE_LOADED({ list, offset, page, text }) });

export const loadPopularGroups = (offset = 0, sort?: string, userIds?: readonly number[]) =>
  loadPage('popularGroups', offset, GetGroupsService.getPopularGroups(offset, sort, userIds));

export const loadLatestGroups = (offset = 0) =>
  loadPage('latestGroups', offset, GetGroupsService.getLatestGroups(offset));

export const searchForGroups =
  (text: string, offset = 0): Thunk<GroupsPage | undefined> =>
  (dispatch) => {
    // Must come before the request: the reducer drops a page whose text differs from the one
    // recorded last.
    dispatch(SEARCHING_GROUPS({ text }));
    return dispatch(loadPage('groupSearchResult', offset, GetGroupsService.searchGroups(text, offset), text));
  };

export const clearGroupSearchResult = () => CLEAR_GROUP_SEARCH_RESULT();
