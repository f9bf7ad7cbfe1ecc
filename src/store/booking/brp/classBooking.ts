import { BrpClassService, type CancelReply } from '@/api/booking/classServices';
import type { BrpBooking } from '@/api/booking/records';
import { serverCache } from '@/api/serverCache';
import { strings } from '@/i18n/strings';
import { pageOnTop } from '@/navigation/AppNavigation';
import { ReactNavigationActions } from '@/navigation/ReactNavigationActions';
import { confirm, showFailure, showMessage, tellFailed, wantsRetry } from '../../dialogs';
import { lookLater, stopLooking } from '../lookLater';
import { tellBooked } from '../tellBooked';
import { findBooking } from './ownBookings';
import { readAgain } from './readAgain';

const BOOKINGS = ['bookings'];

const changeBookings = (change: (held: BrpBooking[]) => BrpBooking[]) =>
  serverCache.setQueryData<BrpBooking[]>(BOOKINGS, (held) => held && change(held));

/** Asks again for whatever shows how full the class is, and whether the member is in it. */
function refresh(activityId: number): void {
  void serverCache.invalidateQueries({ queryKey: ['groupActivity', activityId] });
  readAgain('groupActivities', 'bookings');
}

/** What the member now has of the class: null for nothing, and undefined when the service does not say. */
const currentBooking = (activityId: number): Promise<BrpBooking | null | undefined> =>
  serverCache.fetchQuery({ queryKey: BOOKINGS, queryFn: BrpClassService.bookings, networkMode: 'always' }).then(
    (bookings) => findBooking(bookings, activityId) ?? null,
    () => undefined,
  );

async function offerTerms(onAccepted: () => void): Promise<void> {
  const question = strings('start.terms.missing_desc_booking');
  const yes = strings('vdl.booking.booking_terms');
  if (await confirm(strings('vdl.booking.accept_booking_terms'), question, { yes })) {
    ReactNavigationActions.brp_user_terms({ onAccepted });
  }
}

/** Whoever has left the page can't press its button again, and is offered "retry". Tells whether they took it. */
async function tellUnanswered({ isOpen, goOn }: ReturnType<typeof pageOnTop>, again: () => Promise<void>) {
  if (isOpen()) showFailure();
  else if (await wantsRetry(strings('connection_error'))) {
    await goOn(again);
    return true;
  }
  return false;
}

const showRefusal = ({ errorMessage }: CancelReply) => showMessage(strings('failed'), errorMessage);

/**
 * Books a class or joins its queue, and tells the member why when it is refused. `bookAgain` follows once they have
 * accepted the terms that they lacked. Who `seesPlaces` hears of it when the last one went, and theirs is in the queue.
 */
export async function bookActivity(activityId: number, seesPlaces: boolean, bookAgain: () => void): Promise<void> {
  const page = pageOnTop();
  stopLooking(`${activityId}`);
  const reply = await BrpClassService.book(activityId).catch(() => undefined);
  // Without an answer, it may have been booked all the same.
  const booking = reply ? reply.booking : await currentBooking(activityId);
  if (reply?.success || (!reply && booking)) {
    if (reply && booking) changeBookings((held) => [...held, booking]);
    const isQueued = booking?.type === 'waitingListBooking';
    if ((isQueued && seesPlaces) || (!reply && !page.isOpen())) tellBooked(isQueued, booking?.groupActivity?.name);
    return refresh(activityId);
  }
  switch (reply?.errorMessage) {
    case 'BOOKING_CLASHES_WITH_OTHER_BOOKING': {
      const now = await currentBooking(activityId);
      // With itself, when another phone was first or the answer to an earlier try was lost.
      if (now) return refresh(activityId);
      return now === null ? tellFailed('vdl.errors.5040', 'start.errors.title')() : showFailure();
    }
    case 'BOOKING_RULE_PREVENTS_BOOKING':
      return tellFailed('vdl.errors.5033', 'start.errors.title')();
    case 'BOOKING_TERMS_NOT_ACCEPTED':
      return void offerTerms(bookAgain);
  }
  if (reply) return showRefusal(reply);
  refresh(activityId);
  if (await tellUnanswered(page, () => bookActivity(activityId, seesPlaces, bookAgain))) return;
  const look = () => currentBooking(activityId);
  lookLater(`${activityId}`, look, ({ type, groupActivity }) => {
    if (!page.isOpen()) tellBooked(type === 'waitingListBooking', groupActivity?.name);
    refresh(activityId);
  });
}

async function cancelBooking(booking: BrpBooking): Promise<CancelReply | undefined> {
  const held = booking[booking.type];
  return held && BrpClassService.cancel(held.id, booking.type).catch(() => undefined);
}

/** Gives up a place in a class or its queue. */
export async function cancelActivity(activityId: number, booking: BrpBooking): Promise<void> {
  const page = pageOnTop();
  stopLooking(`${activityId}`);
  let reply = await cancelBooking(booking);
  if (!reply?.success) {
    const now = await currentBooking(activityId);
    // Another phone was first, or only the answer was lost.
    if (now === null) reply = { success: true };
    // The place in the queue has become one in the class.
    else if (now && now.type !== booking.type) reply = await cancelBooking(now);
  }
  if (reply?.success) changeBookings((all) => all.filter(({ groupActivity }) => groupActivity?.id !== activityId));
  else if (reply) showRefusal(reply);
  refresh(activityId);
  if (!reply) await tellUnanswered(page, () => cancelActivity(activityId, booking));
}
