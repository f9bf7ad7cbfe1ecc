import type { Day } from '@/lib/days';

export interface BookingRecord {
  /** An id is unique only within its centre. */
  bookingId: { center: number | string; id: number | string };
  /** "STAFF_BOOKING" is a personal training and "COURSE" a course; all other kinds are group classes. */
  activity: { activityType: string; name: string };
  name?: string;
  date: Day;
  instructorNames?: string[] | string | null;
}

/** The member's place in a booking. */
export interface Participation {
  /** "BOOKED" once the place is theirs. */
  state: string;
  /** In minutes. */
  duration: number;
  booking: BookingRecord;
}

export interface CenterRecord {
  centerId: number | string;
  webName: string;
}
