import type { TourRow } from '../types';

export const chain: TourRow[] = [
  {
    name: 'chain-bookings',
    edition: 'fendra',
    route: 'fendrabookingsStart',
    params: { screen: 'MyBookings' },
    shows: 'Learn to lift',
  },
];
