/*
 * Shows a booked service from the route's params and lets the member cancel it. The button runs
 * cancel, which asks for confirmation and then hands the id to request, which runs cancelNow. A
 * failed request isn't taken at its word: the bookings are read anew to see whether this one is
 * still there, and only then is the refusal told.
 */
import { BrpPurchaseService, refusalOf } from '@/api/booking/BrpPurchaseService';
import { BrpShopService } from '@/api/booking/BrpShopService';
import { strings } from '@/i18n/strings';
import { useSubmit } from '@/lib/useSubmit';
import { isScreenOpen } from '@/navigation/AppNavigation';
import type { ScreenProps } from '@/navigation/types';
import { useCloseRoute } from '@/navigation/useCloseRoute';
import { readAgain } from '@/store/booking/brp/readAgain';
import { confirm, showFailure, showMessage, wantsRetry } from '@/store/dialogs';
import { useServiceQuery } from '../brp/shopQueries';
import { momentText, spanInWords } from '../brp/timeTexts';
import { ClassFacts } from '../components/ClassFacts';
import { ClassPage } from '../components/ClassPage';
import { isBooked } from '../statusTexts';

/**
 * Without a code, the request got no answer. Whoever has left the page by then can't press its button again: resolves to
 * whether they want another try.
 */
async function tellRefusal(code: string | undefined, hasLeft: boolean): Promise<boolean> {
  const isTooLate = code === 'TOO_LATE_TO_CANCEL_RULE';
  if (code === undefined && hasLeft) return wantsRetry(strings('connection_error'));
  // A refusal with a code is shown as that code, except for the one that has a text of its own.
  if (code === undefined) showFailure();
  else showMessage(strings('failed'), isTooLate ? strings('vdl.booking.too_late_to_cancel') : code);
  return false;
}

/** A service that the member has booked. One that has just been bought cannot be cancelled from here. */
export function BrpServiceBookingScene({ route }: ScreenProps<'brp_service_booking'>) {
  const { id, serviceProduct, duration, selectedResource } = route.params.serviceBooking;
  const product = useServiceQuery(serviceProduct.id);

  const close = useCloseRoute();

  async function cancelNow(booking: number): Promise<void> {
    // Stays true if the request goes through without throwing.
    let isGone = true;
    try {
      await BrpPurchaseService.cancelServiceBooking(booking);
    } catch (failure) {
      // Another phone may have been first, or only the answer was lost.
      const held = await BrpShopService.bookings().catch(() => undefined);
      // A list that couldn't be read proves nothing, so the booking then counts as still there.
      isGone = !!held && !held.some((one) => one.id === booking);
      // Another try returns its own run, so what follows happens once, after the last attempt.
      if (!isGone && (await tellRefusal(refusalOf(failure), !isScreenOpen(route.key)))) return cancelNow(booking);
    }
    if (isGone) close();
    // Runs after a refusal too, since the cached lists may be out of date either way.
    readAgain('serviceBookings', 'serviceProductSuggestions', 'serviceProduct');
  }
  // Kept apart from the confirmation, so the button says that it is cancelling only once the
  // member has agreed.
  const request = useSubmit(cancelNow);
  const cancel = useSubmit(async () => {
    const answers = { yes: strings('yes'), no: strings('no') };
    const question = strings('vdl.booking.cancel_activity_question');
    // The check for null also narrows the id to the number that the request takes.
    if (id !== null && (await confirm(strings('vdl.booking.cancel'), question, answers))) await request.run(id);
  });

  return (
    <ClassPage
      title={serviceProduct.name}
      button={
        id === null
          ? undefined
          : {
              text: strings(request.busy ? 'vdl.booking.cancelling_in_progress' : 'vdl.booking.cancel'),
              colorPreset: 'secondary',
              onPress: cancel.run,
            }
      }
      status={[{ ...isBooked(), large: id === null }]}
      facts={
        <ClassFacts
          facts={[
            {
              icon: 'booking_calendar',
              lines: [momentText(duration.start), selectedResource?.name ?? '', spanInWords(duration)],
            },
          ]}
        />
      }
      description={product.data?.description}
      onRefresh={product.onRefresh}
    />
  );
}
