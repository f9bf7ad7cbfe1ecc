/*
 * Shows one class and chooses its button from the class and the member's own booking of it. The
 * own booking is found among all bookings and merged into the activity, the merged record gives a
 * state, and the state picks an action from the table for useClassButton. The product, which
 * brings the picture and the description, is asked for with an id from the activity, so that id is
 * undefined until the activity is there. If the bookings are missing, a retry takes the button's
 * place, because nobody can tell then whether the member has a place.
 */
import { useWindowDimensions } from 'react-native';
import { brand } from '@/config/style';
import { strings } from '@/i18n/strings';
import type { ScreenProps } from '@/navigation/types';
import { bookActivity, cancelActivity } from '@/store/booking/brp/classBooking';
import { findBooking, withBooking } from '@/store/booking/brp/ownBookings';
import { useNow } from '@/ui/useNow';
import { type BookingState, bookingStatus, calculateBookingState, isOver } from '../brp/bookingState';
import { getImageUrlForItem } from '../brp/pictures';
import { useBookingsQuery, useGroupActivityProductQuery, useGroupActivityQuery } from '../brp/queries';
import { BrpBookingInfoView } from '../components/BrpBookingInfoView';
import { ClassPage } from '../components/ClassPage';
import { type ClassAction, useClassButton } from '../components/useClassButton';

/**
 * The Record type makes the compiler demand an action for each state, so a new state can't be
 * forgotten here.
 */
const actions: Record<BookingState, ClassAction> = {
  BOOKABLE: 'book',
  BOOKABLE_WAITINGLIST: 'getInLine',
  BOOKED: 'cancel',
  OVERBOOKED_WAITINGLIST: 'leaveQueue',
  NOT_BOOKABLE_PREBOOKING_FILLED: 'full',
};

/** One class, and the button that books or cancels it. */
export function BrpBookingScene({ route }: ScreenProps<'brp_booking'>) {
  const businessUnitId = Number(route.params.businessUnitId);
  const activityId = Number(route.params.activityId);
  const now = useNow();
  const { width } = useWindowDimensions();
  const bookings = useBookingsQuery();
  const activity = useGroupActivityQuery(businessUnitId, activityId);
  const product = useGroupActivityProductQuery(businessUnitId, activity.data?.groupActivityProduct?.id);

  const own = findBooking(bookings.data, activityId);
  const state = calculateBookingState(activity.data && withBooking(activity.data, own));
  const hasEnded = isOver(activity.data?.duration, now);

  // An undefined action stands for a class that has ended, whatever its state says.
  const button = useClassButton(hasEnded ? undefined : actions[state], {
    // The second argument is true only for an ordinary place; joining the waiting list passes
    // false.
    book: (again) => bookActivity(activityId, state === 'BOOKABLE', again),
    // Without an own booking this resolves to undefined and sends nothing.
    cancel: async () => own && cancelActivity(activityId, own),
  });

  // The status says why its button can't be pressed, or leads to the queue.
  const isFull = state !== 'BOOKABLE';
  // After the end there is nothing left to book or cancel, so missing bookings no longer matter.
  const isUnknown = !bookings.data && !hasEnded;

  return (
    <ClassPage
      title={activity.data?.name ?? ''}
      // It is known after the rest, which must not move then.
      picture={getImageUrlForItem(product.data, width) ?? null}
      loading={activity.loading || bookings.loading}
      failed={!activity.data}
      onRefresh={async () => {
        await activity.onRefresh();
        await bookings.onRefresh();
      }}
      button={isUnknown ? { text: strings('retry'), onPress: bookings.onRefresh } : button}
      status={
        isUnknown
          ? [{ text: strings('booking.place_unknown'), color: brand.colors.error }]
          : bookingStatus(
              own ?? { duration: activity.data?.duration, slots: isFull ? activity.data?.slots : undefined },
              now,
            )
      }
      facts={activity.data ? <BrpBookingInfoView booking={activity.data} /> : null}
      notice={activity.data?.externalMessage}
      description={product.data?.description}
    />
  );
}
