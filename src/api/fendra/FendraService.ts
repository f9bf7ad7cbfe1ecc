import { path } from '../encoding';
import { request } from '../request';

/** The gym chain's own record of the member. */
export interface FendraUserRecord {
  id?: string;
  /** `personStatus` is "ACTIVE" while the membership runs. */
  personTypeAndStatus?: { personStatus?: string };
}

export const FendraService = {
  getUser: () => request<FendraUserRecord>('GET_FENDRA_USER', 'get', path`v3/fendra/user/me`),
};
