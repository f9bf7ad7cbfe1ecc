import { use, useState } from 'react';
import type { Participation } from '@/api/booking/chain/records';
import { BookingContext } from '@/features/common/BookingContext';
import { compoundId } from '@/store/booking/chain/ownBookings';
import { ChainClassPage } from './ChainClassPage';

interface Props {
  /** One of the lists of the `BookingContext`. */
  bookings: readonly Participation[];
  index: number;
}

/**
 * The booking of the member's own at a position of its list. The list may change under the open page, so from then on it keeps to
 * the booking itself.
 */
export function OwnBookingPage({ bookings, index }: Props) {
  const states = use(BookingContext);
  const [opened, setOpened] = useState(bookings[index]);
  if (!opened && bookings[index]) setOpened(bookings[index]);

  const held = opened && bookings.find(({ booking }) => compoundId(booking) === compoundId(opened.booking));
  return (
    <ChainClassPage
      one={held ?? opened}
      cancelled={!!opened && !held}
      loading={states.loading && !opened}
      failed={!opened}
      onRefresh={states.onRefresh}
    />
  );
}
