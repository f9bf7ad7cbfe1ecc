/*
 * Reads one group with its stream, members, messages and applications, and changes the signed-in
 * member's standing in it. Reads go through `request` with a shape for the reply, changes through
 * `command`. The stream is paged by the last item seen, members and messages by an offset.
 */
import { path } from '../encoding';
import { command, request } from '../request';
import { listOf } from '../shape';
import { type GroupId, type ItemFilter, type LastId, type StreamPage, streamPageShape } from '../social/records';
import { type GroupApplication, type GroupMember, groupPeople, type SocialGroupRecord } from './records';

/**
 * The offset to pass for the next page comes beside the rows, and may be null or absent.
 */
type Paged<Rows> = Rows & { next_offset?: number | null };

/**
 * Both switches share one address, and the method alone tells them apart: post turns notifications
 * on, delete turns them off.
 */
const toggleNotifications = (method: 'post' | 'delete') => (id: GroupId) =>
  command('TOGGLE_GROUP_NOTIFICATIONS', method, path`v3/notification/subscription/toggle`, {
    params: { ref_id: id, type: 'socialgroup' },
  });

export const GetGroupInfoService = {
  // Without a last id, or with 0, an empty `last_id` is sent, and a null filter likewise gives
  // empty `types`.
  loadFlow: (id: GroupId, lastId?: LastId, filter?: ItemFilter | null) =>
    request<StreamPage>('GROUP_STREAM', 'get', path`v5/socialgroup/${id}/streamitem`, {
      params: { last_id: lastId || '', types: filter ?? '' },
      shape: streamPageShape,
    }),

  loadMembers: (id: GroupId, offset: number) =>
    request<Paged<{ members: GroupMember[] }>>('GET_GROUP_MEMBERS', 'get', path`v3/socialgroup/${id}/member`, {
      params: { offset },
      shape: { members: groupPeople },
    }),

  loadMessages: (id: GroupId, offset: number) =>
    request<Paged<{ messages: object[] }>>('GET_GROUP_MESSAGES', 'get', path`v3/socialgroup/${id}/message`, {
      params: { offset },
      shape: { messages: listOf('record') },
    }),

  loadGroup: (id: GroupId) =>
    request<SocialGroupRecord>('GET_GROUP', 'get', path`v3/socialgroup/${id}`, { shape: { id: 'id' } }),

  joinGroup: (id: GroupId) => command('JOINING GROUP', 'post', path`v3/socialgroup/${id}/join`),

  leaveGroup: (id: GroupId) => command('LEAVING_GROUP', 'delete', path`v3/socialgroup/${id}/leave`),

  turnOnGroupNotifications: toggleNotifications('post'),

  turnOffGroupNotifications: toggleNotifications('delete'),

  loadGroupApplications: (id: GroupId) =>
    request<{ applications: GroupApplication[] }>(
      'GET_GROUP_APPLICATION',
      'get',
      path`v3/socialgroup/${id}/application`,
      { shape: { applications: groupPeople } },
    ),

  // Takes the id of the application, as `loadGroupApplications` lists it, and not that of the
  // group.
  acceptGroupApplication: (id: number) =>
    command('ACCEPT_GROUP_APPLICATION', 'post', path`v3/socialgroup/application/${id}/accept`),

  rejectGroupApplication: (id: number) =>
    command('REJECT_GROUP_APPLICATION', 'delete', path`v3/socialgroup/application/${id}/reject`),
};
