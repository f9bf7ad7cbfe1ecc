/*
 * Reads users and profiles, saves preferences, deletes the account, follows and unfollows members,
 * and handles requests to copy something. Reads pass a shape for the reply and most changes go
 * through `command`. Accepting a copy request is a change that uses `request`, because its reply
 * carries a `template_id`.
 */
import { VOLLARO } from '@/config/editions';
import { isWL } from '@/config/isWL';
import { path } from '../encoding';
import { command, request } from '../request';
import { type CopyRequestRecord, type ProfileRecord, profileShape, type UserId } from '../social/records';
import {
  type Preference,
  type PreferenceValues,
  type UserProfile,
  type UserRecord,
  userProfileShape,
  userRecordShape,
} from './records';

/**
 * The loose comparison drops both null and undefined but keeps false, 0 and empty text. `{ length:
 * null, show_maps: false }` gives a single entry, for `show_maps`, so a null passed here never
 * reaches the list to be saved.
 */
export const toPreferenceList = (values: PreferenceValues): Preference[] =>
  Object.entries(values).flatMap(([key, value]) => (value == null ? [] : { key, value }));

export const UserService = {
  // `stats` is true only for the word "me": the member's own numeric id gives false. A false
  // `isWL` becomes undefined, so `padelrank` is never passed as false.
  getUser: (id: number | 'me' = 'me', enable_gamification = false) =>
    request<{ user: UserRecord }>('GET_USER_DETAILS', 'get', path`v3/user/${id}`, {
      params: { stats: id === 'me', enable_gamification, padelrank: isWL(VOLLARO) || undefined },
      shape: { user: userRecordShape },
    }),

  /** The member's own. */
  getProfile: () =>
    request<UserProfile>('GET_USER_PROFILE', 'get', path`v5/user/me/profile`, { shape: userProfileShape }),

  // Has the same request name as `getProfile` but another reply type and shape, so the name alone
  // does not tell which kind of profile came back.
  getProfileOf: (id: UserId) =>
    request<ProfileRecord>('GET_USER_PROFILE', 'get', path`v5/user/${id}/profile`, { shape: profileShape }),

  updateUserPreferences: (preferences: Preference[]) =>
    command('UPDATE_PREFERENCES', 'post', path`v3/user/me/preferences`, { form: { preferences } }),

  deleteAccount: () => command('DELETE_ACCOUNT', 'delete', path`v3/user/me`),

  sendFollow: (id: UserId) => command('SEND_FRIEND_REQUEST', 'post', path`v3/friendrequest/${id}`),

  sendUnfollow: (id: UserId) => command('UNFOLLOW_REQUEST', 'delete', path`v3/friend/${id}`),

  sendCopyRequest: (id: UserId, type: string, ref_id: number | string) =>
    command('SEND_COPY_REQUEST', 'post', path`v3/user/${id}/copyrequest`, { multipart: { type, ref_id } }),

  getCopyRequest: (id: number | string) =>
    request<CopyRequestRecord>('GET_COPY_REQUEST', 'get', path`v3/copyrequest/${id}`, {
      shape: { sender: 'record', object: 'record' },
    }),

  acceptCopyRequest: (id: number | string) =>
    request<{ template_id: number }>('ACCEPT_COPY_REQUEST', 'post', path`v3/copyrequest/${id}/accept`, {
      shape: { template_id: 'id' },
    }),
};
