/*
 * Rows for the `fendra` and `kelstad` editions, opened by route; the bookings row also passes a
 * `screen` parameter along.
 */
import type { TourRow } from '../types';

export const chain: TourRow[] = [
  { name: 'chain-home', edition: 'fendra', route: 'fendrahomestart', shows: 'Welcome' },
  { name: 'chain-home-new', edition: 'kelstad', who: 'new', route: 'fendrahomestart', shows: 'Book here' },
  {
    name: 'chain-bookings',
    edition: 'fendra',
    route: 'fendrabookingsStart',
    params: { screen: 'MyBookings' },
    shows: 'Learn to lift',
  },
];
