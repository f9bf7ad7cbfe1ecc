import type { FendraUserRecord } from '@/api/gym/FendraService';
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

export const isActiveMember = ({ personTypeAndStatus }: FendraUserRecord): boolean =>
  personTypeAndStatus?.personStatus === 'ACTIVE';

/** Undefined while the chain's record is awaited. Whoever has no number there has none to wait for, and no membership. */
export function selectHasActiveMembership(state: RootState): boolean | undefined {
  const { fendraUser } = state.fendraPersistent;
  const isAwaited = Object.keys(fendraUser).length === 0 && (!state.home.user.id || !!selectChainNumber(state));
  return isAwaited ? undefined : isActiveMember(fendraUser);
}

/** A member with several subscriptions always has a gym. */
export function selectIsOnlineOnly(state: RootState): boolean {
  const subscription = state.fendraPersistent.fendraUser.subscriptions?.subscription;
  return !Array.isArray(subscription) && subscription?.product?.globalId === 'ONLINE_DIGITAL_MEMBERSHIP';
}
