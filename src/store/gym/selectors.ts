import { numberOf } from '@/lib/numbers';
import type { RootState } from '../types';

/** The signed-in member's number with the gym chain. */
export const selectChainNumber = ({ auth, home }: RootState): number | undefined =>
  auth.isLoggedIn ? numberOf(home.user.external_connections?.fendra?.external_id) : undefined;

/** The id of the member's own gym. */
export function selectHomeGym({ fendraPersistent }: RootState): string | undefined {
  const center = fendraPersistent.fendraUser.person?.personId?.center;
  return center ? String(center) : undefined;
}

export const selectHasActiveMembership = (state: RootState): boolean =>
  state.fendraPersistent.fendraUser.personTypeAndStatus?.personStatus === 'ACTIVE';

/** A member with several subscriptions always has a gym. */
export function selectIsOnlineOnly(state: RootState): boolean {
  const subscription = state.fendraPersistent.fendraUser.subscriptions?.subscription;
  return !Array.isArray(subscription) && subscription?.product?.globalId === 'ONLINE_DIGITAL_MEMBERSHIP';
}
