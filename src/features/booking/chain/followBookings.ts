import { openBookingLine } from '@/api/booking/chain/bookingLine';
import { ownBookingsShape, PARTICIPATIONS_QUERY } from '@/api/booking/chain/queries';
import { centersShape } from '@/api/booking/chain/records';
import { client } from '@/api/graphql/chainClient';
import { CENTERS_QUERY } from '@/api/gym/centersQuery';
import { readShape } from '@/api/shape';
import { afterPaint } from '@/lib/afterPaint';
import { onAppStateChange } from '@/platform/appState';
import type { Bookings } from '../components/BookingContext';

/** Asks the chain again for all that is on show: the own bookings, the gyms, and the classes of the open screens. */
export const readAgain = async (): Promise<void> => {
  await client.refetchQueries({ include: 'active' }).catch(() => {});
};

/**
 * Hands over the member's bookings and the gyms: first those that were saved, then the current ones, and again whenever
 * they may have changed. Returns how to end it.
 */
export function followBookings(externalId: number, onChange: (change: Partial<Bookings>) => void): () => void {
  const options = { variables: { externalId }, fetchPolicy: 'cache-and-network' } as const;

  const bookings = client
    .watchQuery({ query: PARTICIPATIONS_QUERY, ...options })
    .subscribe(({ data, loading, error }) => {
      const lists = data && readShape(data, ownBookingsShape);
      const failed = !loading && (!!error || !lists);
      onChange({ ...lists, loading: loading && !lists, failed, onRefresh: readAgain });
    });
  const gyms = client.watchQuery({ query: CENTERS_QUERY, ...options }).subscribe(({ data, loading }) => {
    const centers = data && readShape<Bookings['centers']>(data.userCenters, centersShape);
    onChange({
      ...(centers && { centers }),
      centerStates: { loading: loading && !centers, failed: !loading && !centers },
    });
  });

  let closeLine = () => {};
  const stopWaiting = afterPaint(() => {
    closeLine = openBookingLine(externalId, readAgain);
  });
  const stopListening = onAppStateChange((state) => state === 'active' && readAgain());

  return () => {
    bookings.unsubscribe();
    gyms.unsubscribe();
    stopWaiting();
    closeLine();
    stopListening();
  };
}
