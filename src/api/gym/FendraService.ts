import { path } from '../encoding';
import { command, request } from '../request';
import { maybe } from '../shape';

interface Subscription {
  product?: { globalId?: string; name?: string };
}

/** The gym chain's own record of the member. */
export interface FendraUserRecord {
  id?: string;
  /** `center` is the id of the home gym. */
  person?: { personId?: { center?: number } };
  personCommunication?: { email?: string | null; mobilePhoneNumber?: string | null };
  /** A list only when the member has several. */
  subscriptions?: { subscription?: Subscription | Subscription[] };
  /** `personStatus` is "ACTIVE" while the membership runs. */
  personTypeAndStatus?: { personStatus?: string };
}

export const FendraService = {
  getUser: () =>
    request<FendraUserRecord>('GET_FENDRA_USER', 'get', path`v3/fendra/user/me`, { shape: { id: maybe('id') } }),

  getAttribute: (name: string) =>
    request<{ attribute_value?: string | null }>('GET_FENDRA_USER_ATTRIBUTE', 'get', path`v3/fendra/user/attribute`, {
      params: { name },
    }),

  setAttribute: (name: string, value: string) =>
    command('SET_FENDRA_USER_ATTRIBUTE', 'post', path`v3/fendra/user/attribute`, { params: { name, value } }),
};
