import type { BrpBooking, BrpClass } from '@/api/booking/records';

export type BookedClass = BrpClass & Partial<Pick<BrpBooking, 'groupActivityBooking' | 'waitingListBooking'>>;

export const findBooking = (bookings: readonly BrpBooking[] | undefined, classId: number): BrpBooking | undefined =>
  bookings?.find(({ groupActivity }) => groupActivity?.id === classId);

/** The class with what the member holds of it. */
export function withBooking(one: BrpClass, booking: BrpBooking | undefined): BookedClass {
  const { groupActivityBooking, waitingListBooking } = booking ?? {};
  return {
    ...one,
    ...(groupActivityBooking && { groupActivityBooking }),
    ...(waitingListBooking && { waitingListBooking }),
  };
}
