import { VOLLARO } from '@/config/brands';
import { isWL } from '@/config/isWL';
import { path } from '../encoding';
import { request } from '../request';
import type { UserRecord } from './records';

export const UserService = {
  getUser: (id: number | 'me' = 'me', enable_gamification = false) =>
    request<{ user: UserRecord }>('GET_USER_DETAILS', 'get', path`v3/user/${id}`, {
      params: { stats: id === 'me', enable_gamification, padelrank: isWL(VOLLARO) || undefined },
      shape: { user: { id: 'present' } },
    }),
};
