import type { Day } from '@/lib/days';
import { listOf, maybe, number, type Shape } from '../../shape';

export interface BookingRecord {
  /** An id is unique only within its centre. */
  bookingId: { center: number | string; id: number | string };
  /** "STAFF_BOOKING" is a personal training and "COURSE" a course; all other kinds are group classes. */
  activity: { activityType: string; name: string };
  name?: string;
  date: Day;
  instructorNames?: string[] | string | null;
  room?: string;
  description?: string;
  /** How many can take part, have a place, and wait for one. */
  capacity?: number;
  booked?: number;
  queued?: number;
}

/** A class, a course or a personal training, as it stands for the member. */
export interface Participation {
  /** "BOOKED" once the place is theirs. */
  state: string;
  /** In minutes. */
  duration: number;
  /** As "17:30", in the gym's own time. */
  startTime?: string;
  /** The member's place in the waiting list, from 1. */
  queuePosition?: number;
  booking: BookingRecord;
}

/** What adds to a booking, as far as the chain tells it. */
export interface ParticipationDetails extends Pick<Participation, 'startTime' | 'queuePosition'> {
  booking: Pick<BookingRecord, 'bookingId' | 'room' | 'description' | 'capacity' | 'booked' | 'queued'>;
}

export interface CenterRecord {
  centerId: number | string;
  webName: string;
  /** Whether it has classes, and may be chosen in the filter. */
  hasGt?: boolean;
  showInCenterSelection?: boolean;
}

const texts = (value: unknown) => [value].flat().filter((one) => typeof one === 'string');

const participationDetailsShape = {
  startTime: maybe('text'),
  queuePosition: maybe(number),
  booking: {
    bookingId: { center: 'id', id: 'id' },
    room: maybe('text'),
    description: maybe('text'),
    capacity: maybe(number),
    booked: maybe(number),
    queued: maybe(number),
  },
} as const satisfies Shape<ParticipationDetails>;

const participationShape: Shape<Participation> = {
  ...participationDetailsShape,
  state: 'text',
  duration: maybe(number, 0),
  booking: {
    ...participationDetailsShape.booking,
    activity: { activityType: maybe('text', ''), name: maybe('text', '') },
    date: 'text',
    name: maybe('text'),
    instructorNames: texts,
  },
};

export const participationsShape = maybe(listOf(participationShape as Shape), []);

export const participationDetailsListShape = maybe(listOf(participationDetailsShape as Shape), []);

export const centersShape = maybe(listOf({ centerId: 'id', webName: 'text' }), []);
