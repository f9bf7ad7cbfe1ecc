import { callApi } from '@/api/callApi';
import { GetGroupInfoService } from '@/api/social/GetGroupInfoService';
import type { GroupApplication, GroupMember } from '@/api/social/groupRecords';
import { PostGroupService } from '@/api/social/PostGroupService';
import type { GroupId } from '@/api/social/records';
import type { SyncThunk, Thunk } from '../../types';
import { submit } from '../submit';
import * as types from './reducer';

/** Returns the page, or nothing after a failure. */
export const getGroupMembers =
  (groupId: GroupId, offset = 0): Thunk<GroupMember[] | undefined> =>
  async (dispatch) => {
    dispatch(types.LOADING_GROUP_MEMBERS());
    const { error, payload } = await callApi(dispatch, GetGroupInfoService.loadMembers(groupId, offset));
    if (error) return void dispatch(types.GROUP_MEMBERS_LOADING_FAILED());
    const { members, next_offset = null } = payload.result;
    dispatch(types.GROUP_MEMBERS_LOADED({ groupId, members, offset, nextOffset: next_offset }));
    return members;
  };

export const getGroupMessages =
  (groupId: GroupId, offset = 0): Thunk =>
  async (dispatch) => {
    dispatch(types.LOADING_GROUP_MESSAGES());
    const { error, payload } = await callApi(dispatch, GetGroupInfoService.loadMessages(groupId, offset));
    if (error) return void dispatch(types.GROUP_MESSAGES_LOADING_FAILED());
    const { messages, next_offset = null } = payload.result;
    dispatch(types.GROUP_MESSAGES_LOADED({ groupId, messages, offset, nextOffset: next_offset }));
  };

/** Returns the applications, or nothing after a failure. */
export const loadGroupApplications =
  (groupId: GroupId): Thunk<GroupApplication[] | undefined> =>
  async (dispatch) => {
    dispatch(types.LOADING_GROUP_APPLICATIONS());
    const { error, payload } = await callApi(dispatch, GetGroupInfoService.loadGroupApplications(groupId));
    if (error) return void dispatch(types.GROUP_APPLICATIONS_ERROR({ groupId }));
    const { applications } = payload.result;
    dispatch(types.GROUP_APPLICATIONS_LOADED({ groupId, applications }));
    return applications;
  };

const reloadMembers =
  (groupId: GroupId): SyncThunk =>
  (dispatch) =>
    void dispatch(getGroupMembers(groupId));

const reloadMembersAndApplications =
  (groupId: GroupId): SyncThunk =>
  (dispatch) => {
    dispatch(reloadMembers(groupId));
    void dispatch(loadGroupApplications(groupId));
  };

export const makeAdminOfGroup = (groupId: GroupId, userId: number) =>
  submit({
    request: PostGroupService.makeAdminOfGroup(groupId, userId),
    start: types.POSTING_ADMIN_PROMOTION(),
    end: types.ADMIN_PROMOTION_SENT(),
    failed: types.ADMIN_PROMOTION_FAILED(),
    alert: 'social.errors.make_admin_of_group',
    after: reloadMembers(groupId),
  });

export const removeFromGroup = (groupId: GroupId, userId: number) =>
  submit({
    request: PostGroupService.removeFromGroup(groupId, userId),
    start: types.DELETING_USER_FROM_GROUP(),
    end: types.USER_DELETED_FROM_GROUP(),
    failed: types.DELETING_USER_FAILED(),
    alert: 'social.errors.remove_from_group',
    after: reloadMembers(groupId),
  });

export const acceptGroupApplication = (applicationId: number, groupId: GroupId) =>
  submit({
    request: GetGroupInfoService.acceptGroupApplication(applicationId),
    start: types.ACCEPTING_GROUP_APPLICATION(),
    end: types.ACCEPT_GROUP_APPLICATION_SUCCESS(),
    failed: types.ACCEPT_GROUP_APPLICATION_ERROR(),
    alert: 'connection_error',
    after: reloadMembersAndApplications(groupId),
  });

export const rejectGroupApplication = (applicationId: number, groupId: GroupId) =>
  submit({
    request: GetGroupInfoService.rejectGroupApplication(applicationId),
    start: types.REJECTING_GROUP_APPLICATION(),
    end: types.REJECT_GROUP_APPLICATION_SUCCESS(),
    failed: types.REJECT_GROUP_APPLICATION_ERROR(),
    alert: 'connection_error',
    after: reloadMembersAndApplications(groupId),
  });
