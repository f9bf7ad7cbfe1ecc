import { createContext } from 'react';
import type { CenterRecord, Participation } from '@/api/booking/chain/records';
import type { ListStates } from '@/ui/lists/listBehaviour';

/** With the states of the two lists. */
export interface Bookings extends Pick<ListStates, 'loading' | 'failed' | 'onRefresh'> {
  userBookings: readonly Participation[];
  /** Personal trainings and courses. */
  personalBookings: readonly Participation[];
  centers: readonly CenterRecord[];
  centerStates: Pick<ListStates, 'loading' | 'failed'>;
}

export const noBookings: Bookings = { userBookings: [], personalBookings: [], centers: [], centerStates: {} };

/** The member's bookings with the gym chain. Without a provider there are none. */
export const BookingContext = createContext(noBookings);
