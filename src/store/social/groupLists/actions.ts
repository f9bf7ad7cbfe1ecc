import { callApi } from '@/api/callApi';
import type { RequestDescriptor } from '@/api/request';
import { GetGroupsService } from '@/api/social/GetGroupsService';
import type { GroupsPage } from '@/api/social/groupRecords';
import type { AppDispatch, Thunk } from '../../types';
import {
  CLEAR_GROUP_SEARCH_RESULT,
  GROUP_SEARCH_DONE,
  GROUPS_LOADED,
  LATEST_GROUPS_LOADED,
  LOADING_GROUPS,
  LOADING_LATEST_GROUPS,
  LOADING_POPULAR_GROUPS,
  POPULAR_GROUPS_LOADED,
  SEARCHING_GROUPS,
} from './reducer';

/** The member's own groups. */
export const loadGroups = (): Thunk => async (dispatch, getState) => {
  dispatch(LOADING_GROUPS());
  const { error, payload } = await callApi(dispatch, GetGroupsService.getGroups());
  dispatch(GROUPS_LOADED({ groups: error ? getState().social.groups : payload.result.socialgroups }));
};

async function fetchPage(dispatch: AppDispatch, request: RequestDescriptor<{ result: GroupsPage }>) {
  const { error, payload } = await callApi(dispatch, request);
  return error ? undefined : payload.result;
}

export const loadPopularGroups =
  (offset = 0, sort?: string, userIds?: readonly number[]): Thunk =>
  async (dispatch) => {
    dispatch(LOADING_POPULAR_GROUPS());
    const page = await fetchPage(dispatch, GetGroupsService.getPopularGroups(offset, sort, userIds));
    dispatch(POPULAR_GROUPS_LOADED({ offset, page }));
  };

export const loadLatestGroups =
  (offset = 0): Thunk =>
  async (dispatch) => {
    dispatch(LOADING_LATEST_GROUPS());
    const page = await fetchPage(dispatch, GetGroupsService.getLatestGroups(offset));
    dispatch(LATEST_GROUPS_LOADED({ offset, page }));
  };

export const searchForGroups =
  (text: string, offset = 0): Thunk =>
  async (dispatch) => {
    dispatch(SEARCHING_GROUPS({ text }));
    const page = await fetchPage(dispatch, GetGroupsService.searchGroups(text, offset));
    dispatch(GROUP_SEARCH_DONE({ text, offset, page }));
  };

export const clearGroupSearchResult = () => CLEAR_GROUP_SEARCH_RESULT();
