import { type Duration, durationShape, type Named, namedShape } from '../booking/records';
import { listOf, maybe, number, type Shape } from '../shape';

export interface StudioClass {
  id: number;
  /** Its workout type. */
  name: string;
  description?: string;
  /** In the gym's own time, as "2026-05-20 18:30:00". */
  duration: Duration;
  gym: Named;
  room?: string;
  instructors: readonly Named[];
  capacity?: number;
  booked?: number;
  queued?: number;
  /** The member's own: "booked", "queued" or "cancelled". Or the gym has called the class off: "cancelled_by_gym". */
  bookingStatus?: string;
  queuePosition?: number;
}

export const classShape: Shape<StudioClass> = {
  id: 'id',
  name: maybe('text', ''),
  description: maybe('text'),
  duration: durationShape,
  gym: namedShape,
  room: maybe('text'),
  instructors: maybe(listOf(namedShape), []),
  capacity: maybe(number),
  booked: maybe(number),
  queued: maybe(number),
  bookingStatus: maybe('text'),
  queuePosition: maybe(number),
};
