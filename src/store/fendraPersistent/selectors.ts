/*
 * Answers two questions about the member's record, and both answers are false while it is still
 * empty.
 */
import type { RootState } from '../types';

export const selectHasActiveMembership = (state: RootState): boolean =>
  state.fendraPersistent.fendraUser.personTypeAndStatus?.personStatus === 'ACTIVE';

/** A member with several subscriptions always has a gym. */
export function selectIsOnlineOnly(state: RootState): boolean {
  // May be one subscription, an array of several, or undefined.
  const subscription = state.fendraPersistent.fendraUser.subscriptions?.subscription;
  return !Array.isArray(subscription) && subscription?.product?.globalId === 'ONLINE_DIGITAL_MEMBERSHIP';
}
