import { createContext } from 'react';
import type { CenterRecord, Participation } from '@/api/fendra/bookingRecords';

export interface Bookings {
  userBookings: readonly Participation[];
  /** Personal trainings and courses. */
  personalBookings: readonly Participation[];
  centers: readonly CenterRecord[];
}

/** The member's bookings with the Fendra chain. Without a provider there are none. */
export const BookingContext = createContext<Bookings>({ userBookings: [], personalBookings: [], centers: [] });
