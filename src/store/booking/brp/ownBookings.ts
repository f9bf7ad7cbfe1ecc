/*
 * Joins classes with the member's bookings: `findBooking` looks one up by class id, and
 * `withBooking` lays it over the class. Without a list or a match, the class comes out with its
 * own fields only.
 */
import type { BrpBooking, BrpClass } from '@/api/booking/records';

export type Held = Partial<Pick<BrpBooking, 'type' | 'groupActivityBooking' | 'waitingListBooking'>>;

export type BookedClass = BrpClass & Held;

export const findBooking = (bookings: readonly BrpBooking[] | undefined, classId: number): BrpBooking | undefined =>
  bookings?.find(({ groupActivity }) => groupActivity?.id === classId);

/** The class with what the member holds of it. */
export function withBooking(one: BrpClass, booking: BrpBooking | undefined): BookedClass {
  const { type, groupActivityBooking, waitingListBooking } = booking ?? {};
  // Fields without a value are left out instead of being set to undefined.
  return {
    ...one,
    ...(type && { type }),
    ...(groupActivityBooking && { groupActivityBooking }),
    ...(waitingListBooking && { waitingListBooking }),
  };
}
