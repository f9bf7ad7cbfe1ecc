/*
 * Keeps three watched queries running and passes what they bring to one callback as partial
 * changes. The lists of bookings and their details arrive separately and are merged here,
 * whichever comes first. A line to the server, a return to the app and a regained network each
 * lead to readAgain, whose results come back through the same queries. All of it runs until the
 * returned function is called.
 */
import { openBookingLine } from '@/api/booking/chain/bookingLine';
import {
  BOOKING_DETAILS_QUERY,
  type BookingDetails,
  bookingDetailsShape,
  type OwnBookings,
  ownBookingsShape,
  PARTICIPATIONS_QUERY,
} from '@/api/booking/chain/queries';
import { centersShape } from '@/api/booking/chain/records';
import { client } from '@/api/graphql/chainClient';
import { CENTERS_QUERY } from '@/api/gym/centersQuery';
import { readShape } from '@/api/shape';
import type { Bookings } from '@/features/common/BookingContext';
import { afterPaint } from '@/lib/afterPaint';
import { onAppStateChange } from '@/platform/appState';
import { onReconnected } from '@/platform/network';
import { withDetails } from '@/store/booking/chain/ownBookings';
import { readAgain } from '@/store/booking/chain/readAgain';

/**
 * Hands over the member's bookings and the gyms: first those that were saved, then the current ones, and again whenever
 * they may have changed. Returns how to end it.
 */
export function followBookings(externalId: number, onChange: (change: Partial<Bookings>) => void): () => void {
  const options = { variables: { externalId }, fetchPolicy: 'cache-and-network' } as const;

  let lists: OwnBookings | undefined;
  let details: BookingDetails | undefined;
  let hasFailed = false;

  const bookings = client
    .watchQuery({ query: PARTICIPATIONS_QUERY, ...options })
    .subscribe(({ data, loading, error }) => {
      const current = data && readShape(data, ownBookingsShape);
      // An unreadable answer leaves the last good lists in place, for the details to be merged
      // into.
      lists = current ?? lists;
      // Counts only once loading has ended. Data that does not fit its shape is as much a failure
      // as an error.
      hasFailed = !loading && (!!error || !current);
      onChange({
        ...(current && withDetails(current, details)),
        loading: loading && !current,
        failed: hasFailed,
        onRefresh: readAgain,
      });
    });
  const additions = client.watchQuery({ query: BOOKING_DETAILS_QUERY, ...options }).subscribe(({ data }) => {
    details = (data && readShape(data, bookingDetailsShape)) ?? details;
    // Details that come before any lists are only kept; the lists pick them up on arrival.
    if (lists) onChange(withDetails(lists, details));
  });
  const gyms = client.watchQuery({ query: CENTERS_QUERY, ...options }).subscribe(({ data, loading }) => {
    const centers = data && readShape<Bookings['centers']>(data.userCenters, centersShape);
    // Without readable gyms the field is left out, so that a receiver who merges changes keeps
    // those it has.
    onChange({
      ...(centers && { centers }),
      centerStates: { loading: loading && !centers, failed: !loading && !centers },
    });
  });

  // Does nothing until the line is open, so ending before the first paint has something to call.
  let closeLine = () => {};
  const stopWaiting = afterPaint(() => {
    closeLine = openBookingLine(externalId, readAgain);
  });
  const stopListening = onAppStateChange((state) => state === 'active' && readAgain());
  // What was saved may be on show by then, where nothing else asks again.
  const stopReconnecting = onReconnected(() => hasFailed && readAgain());

  // Waiting is stopped before the line is closed, so that none is opened afterwards.
  return () => {
    bookings.unsubscribe();
    additions.unsubscribe();
    gyms.unsubscribe();
    stopWaiting();
    closeLine();
    stopListening();
    stopReconnecting();
  };
}
