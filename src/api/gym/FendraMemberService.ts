/*
 * Fetches the member's single sign-on token and whether they are checked in at a gym.
 */
import { path } from '../encoding';
import { bareRequest, request } from '../request';
import { maybe } from '../shape';

export interface CheckInStatus {
  fendra_checkedin?: boolean;
  /** The name of the gym. */
  fendra_checkedin_location?: string;
  fendra_checkout_timestamp?: string;
}

export const FendraMemberService = {
  // A missing token may come out as an empty string, so test for that before use.
  getSSOToken: () =>
    request<{ sso_token: string }>('GET_FENDRA_SSO_TOKEN', 'get', path`v3/fendra/user/sso`, {
      shape: { sso_token: maybe('text', '') },
    }),

  // Place and checkout time are both optional in the reply.
  getCheckedInStatus: () =>
    bareRequest<CheckInStatus>('GET_FENDRA_CHECKED_IN', 'get', path`v3/fendra/user/checkedin`, {
      shape: { fendra_checkedin_location: maybe('text'), fendra_checkout_timestamp: maybe('text') },
    }),
};
