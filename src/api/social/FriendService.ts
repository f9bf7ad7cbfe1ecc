/*
 * Builds the requests between two members: reading a profile, following and unfollowing, and
 * handing over a workout. A copy request is sent to a member's id, but is then read and accepted
 * by the id of the request itself.
 */
import { path } from '../encoding';
import { command, request } from '../request';
import type { CopyRequestRecord, ProfileRecord, UserId } from './records';

/** What one member asks of, or about, another. */
export const FriendService = {
  getUserProfile: (id: UserId) =>
    request<ProfileRecord>('GET_USER_PROFILE', 'get', path`v5/user/${id}/profile`, {
      shape: { user: { id: 'present' } },
    }),

  sendFollow: (id: UserId) => command('SEND_FRIEND_REQUEST', 'post', path`v3/friendrequest/${id}`),

  sendUnfollow: (id: UserId) => command('UNFOLLOW_REQUEST', 'delete', path`v3/friend/${id}`),

  // `type` and `ref_id` together name what is to be copied, and travel as multipart fields.
  sendCopyRequest: (id: UserId, type: string, ref_id: number | string) =>
    command('SEND_COPY_REQUEST', 'post', path`v3/user/${id}/copyrequest`, { multipart: { type, ref_id } }),

  getCopyRequest: (id: number | string) =>
    request<CopyRequestRecord>('GET_COPY_REQUEST', 'get', path`v3/copyrequest/${id}`, {
      shape: { sender: 'record', object: 'record' },
    }),

  // Answers with the id of a template, which has to be present.
  acceptCopyRequest: (id: number | string) =>
    request<{ template_id: number }>('ACCEPT_COPY_REQUEST', 'post', path`v3/copyrequest/${id}/accept`, {
      shape: { template_id: 'present' },
    }),
};
