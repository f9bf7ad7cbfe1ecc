import { VOLLARO } from '@/config/brands';
import { isWL } from '@/config/isWL';
import { path } from '../encoding';
import { command, request } from '../request';
import type { Preference, PreferenceValues, UserProfile, UserRecord } from './records';

export const toPreferenceList = (values: PreferenceValues): Preference[] =>
  Object.entries(values).flatMap(([key, value]) => (value == null ? [] : { key, value }));

export const UserService = {
  getUser: (id: number | 'me' = 'me', enable_gamification = false) =>
    request<{ user: UserRecord }>('GET_USER_DETAILS', 'get', path`v3/user/${id}`, {
      params: { stats: id === 'me', enable_gamification, padelrank: isWL(VOLLARO) || undefined },
      shape: { user: { id: 'present' } },
    }),

  getUserProfile: <Profile = UserProfile>(id: number | 'me' = 'me') =>
    request<Profile>('GET_USER_PROFILE', 'get', path`v5/user/${id}/profile`, { shape: { user: 'record' } }),

  updateUserPreferences: (preferences: Preference[]) =>
    command('UPDATE_PREFERENCES', 'post', path`v3/user/me/preferences`, { form: { preferences } }),

  deleteAccount: () => command('DELETE_ACCOUNT', 'delete', path`v3/user/me`),
};
