/*
 * Answers the calling member's own record, with a prefixed id and the status active for everyone
 * but the member `NEW_ID`.
 */
import type { FendraUserRecord } from '@/api/fendra/FendraService';
import type { Area } from '../core/area';
import { NEW_ID } from '../members/members';

export const fendraArea: Area = {
  api(api) {
    api.get(
      'v3/fendra/user/me',
      ({ me: { user } }): FendraUserRecord => ({
        id: `101p${user.id}`,
        personTypeAndStatus: { personStatus: user.id === NEW_ID ? 'INACTIVE' : 'ACTIVE' },
      }),
    );
  },
};
