import { BrpClassService, type CancelReply } from '@/api/booking/classServices';
import type { BrpBooking } from '@/api/booking/records';
import { serverCache } from '@/api/serverCache';
import { strings } from '@/i18n/strings';
import { ReactNavigationActions } from '@/navigation/ReactNavigationActions';
import { confirm, showFailure, showMessage, tellFailed } from '@/store/alerts';
import { findBooking } from './classList';
import { readAgain } from './readAgain';

const BOOKINGS = ['bookings'];

const changeBookings = (change: (held: BrpBooking[]) => BrpBooking[]) =>
  serverCache.setQueryData<BrpBooking[]>(BOOKINGS, (held) => held && change(held));

/** Asks again for whatever shows how full the class is, and whether the member is in it. */
function refresh(activityId: number): void {
  void serverCache.invalidateQueries({ queryKey: ['groupActivity', activityId] });
  readAgain('groupActivities', 'bookings');
}

/** True when the answer to an earlier try was lost: the class then clashes with itself. */
async function isBookedAlready(activityId: number): Promise<boolean> {
  const bookings = await serverCache
    .fetchQuery({ queryKey: BOOKINGS, queryFn: BrpClassService.bookings, networkMode: 'always' })
    .catch(() => undefined);
  return !!findBooking(bookings, activityId);
}

async function offerTerms(onAccepted: () => void): Promise<void> {
  const question = strings('start.terms.missing_desc_booking');
  const yes = strings('vdl.booking.booking_terms');
  if (await confirm(strings('vdl.booking.accept_booking_terms'), question, { yes })) {
    ReactNavigationActions.brp_user_terms({ onAccepted });
  }
}

const showRefusal = ({ errorMessage }: CancelReply) => showMessage(strings('failed'), errorMessage);

/**
 * Books a class or joins its queue, and tells the member why when it is refused. `bookAgain` follows once they have
 * accepted the terms that they lacked.
 */
export async function bookActivity(activityId: number, bookAgain: () => void): Promise<void> {
  const reply = await BrpClassService.book(activityId).catch(() => undefined);
  const { booking } = reply ?? {};
  if (reply?.success) {
    if (booking) changeBookings((held) => [...held, booking]);
    return refresh(activityId);
  }
  switch (reply?.errorMessage) {
    case 'BOOKING_CLASHES_WITH_OTHER_BOOKING':
      if (await isBookedAlready(activityId)) return refresh(activityId);
      return tellFailed('vdl.errors.5040', 'start.errors.title')();
    case 'BOOKING_RULE_PREVENTS_BOOKING':
      return tellFailed('vdl.errors.5033', 'start.errors.title')();
    case 'BOOKING_TERMS_NOT_ACCEPTED':
      return void offerTerms(bookAgain);
  }
  if (reply) return showRefusal(reply);
  showFailure();
  // It may have been booked all the same.
  refresh(activityId);
}

/** Gives up a place in a class or its queue. */
export async function cancelActivity(activityId: number, booking: BrpBooking): Promise<void> {
  const held = booking[booking.type];
  const reply = held && (await BrpClassService.cancel(held.id, booking.type).catch(() => undefined));
  if (reply?.success) changeBookings((all) => all.filter(({ groupActivity }) => groupActivity?.id !== activityId));
  else if (reply) showRefusal(reply);
  else showFailure();
  refresh(activityId);
}
