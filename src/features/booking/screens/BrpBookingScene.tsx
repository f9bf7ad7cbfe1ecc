import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent } from 'react';
import { useWindowDimensions } from 'react-native';
import { strings } from '@/i18n/strings';
import type { TextKey } from '@/i18n/types';
import { useSubmit } from '@/lib/useSubmit';
import type { ScreenProps } from '@/navigation/types';
import { confirm } from '@/store/alerts';
import type { ColorPreset } from '@/ui/buttons/buttonColors';
import { type BookingState, bookingStatus, calculateBookingState } from '../brp/bookingState';
import { bookActivity, cancelActivity } from '../brp/classBooking';
import { findBooking, withBooking } from '../brp/classList';
import { useBookingsQuery, useGroupActivityProductQuery, useGroupActivityQuery } from '../brp/queries';
import { BrpBookingInfoView } from '../components/BrpBookingInfoView';
import { ClassPage } from '../components/ClassPage';
import { getImageUrlForItem } from '../pictures';

interface Look {
  text: TextKey;
  busy: TextKey;
  colorPreset: ColorPreset;
}

const booking = 'vdl.booking.booking_in_progress';
const cancelling = 'vdl.booking.cancelling_in_progress';

const looks: Record<BookingState, Look> = {
  BOOKABLE: { text: 'vdl.booking.book', busy: booking, colorPreset: 'primary' },
  BOOKABLE_WAITINGLIST: { text: 'vdl.booking.get_in_line', busy: booking, colorPreset: 'tertiary' },
  BOOKED: { text: 'vdl.booking.cancel', busy: cancelling, colorPreset: 'tertiary' },
  OVERBOOKED_WAITINGLIST: { text: 'vdl.booking.leave_queue', busy: cancelling, colorPreset: 'tertiary' },
  NOT_BOOKABLE_PREBOOKING_FILLED: { text: 'vdl.booking.book', busy: booking, colorPreset: 'unselected' },
};

/** One class, and the button that books or cancels it. */
export function BrpBookingScene({ route }: ScreenProps<'brp_booking'>) {
  const businessUnitId = Number(route.params.businessUnitId);
  const activityId = Number(route.params.activityId);
  const { width } = useWindowDimensions();
  const bookings = useBookingsQuery();
  const activity = useGroupActivityQuery(businessUnitId, activityId);
  const product = useGroupActivityProductQuery(businessUnitId, activity.data?.groupActivityProduct?.id);

  const own = findBooking(bookings.data, activityId);
  const state = calculateBookingState(activity.data && withBooking(activity.data, own));

  const isFocused = useIsFocused();
  const readBookings = useEffectEvent(() => bookings.onRefresh());
  useEffect(() => {
    if (isFocused) void readBookings();
  }, [isFocused]);

  const request = useSubmit((send: () => Promise<void>) => send());
  const book = (): Promise<void> => request.run(() => bookActivity(activityId, book));
  const press = useSubmit(async () => {
    if (state === 'BOOKABLE' || state === 'BOOKABLE_WAITINGLIST') return book();
    if (!own) return;
    const question = strings('vdl.booking.cancel_booking_question');
    const answers = { yes: strings('yes'), no: strings('no') };
    if (!(await confirm(strings('vdl.booking.cancel'), question, answers))) return;
    await request.run(() => cancelActivity(activityId, own));
  });

  const { text, busy, colorPreset } = looks[state];
  return (
    <ClassPage
      title={activity.data?.name ?? ''}
      picture={getImageUrlForItem(product.data, width)}
      loading={activity.loading || bookings.loading}
      failed={!activity.data}
      onRefresh={async () => {
        await activity.onRefresh();
        await bookings.onRefresh();
      }}
      button={{ text: strings(request.busy ? busy : text), colorPreset, onPress: press.run }}
      status={own && bookingStatus(own)}
      facts={activity.data ? <BrpBookingInfoView booking={activity.data} /> : null}
      notice={activity.data?.externalMessage}
      description={product.data?.description}
    />
  );
}
