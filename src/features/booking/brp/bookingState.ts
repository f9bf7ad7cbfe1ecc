import dayjs from 'dayjs';
import type { Duration, Slots } from '@/api/booking/records';
import type { Held } from '@/store/booking/brp/ownBookings';
import type { StatusText } from '../components/StatusLine';
import { firstInLine, freePlaces, hasEnded, isBooked, isFull, personsInLine, placeInLine } from '../statusTexts';

export type BookingState =
  'BOOKABLE' | 'BOOKED' | 'OVERBOOKED_WAITINGLIST' | 'BOOKABLE_WAITINGLIST' | 'NOT_BOOKABLE_PREBOOKING_FILLED';

/** A class, one of the member's bookings, or a class with what the member has booked of it. */
export interface Bookable extends Held {
  duration?: Duration;
  slots?: Partial<Slots>;
}

const KINDS = ['waitingListBooking', 'groupActivityBooking'] as const;

/**
 * An own booking outranks the slots. Its `type` says which it is, since a place may still have its record of the queue;
 * without one, the queue comes first.
 */
export function calculateBookingState(one: Bookable | undefined): BookingState {
  const kind = KINDS.find((each) => each === one?.type) ?? KINDS.find((each) => one?.[each]);
  if (kind) return kind === 'waitingListBooking' ? 'OVERBOOKED_WAITINGLIST' : 'BOOKED';
  if (one?.slots?.leftToBook !== 0) return 'BOOKABLE';
  return one.slots.hasWaitingList === 1 ? 'BOOKABLE_WAITINGLIST' : 'NOT_BOOKABLE_PREBOOKING_FILLED';
}

export const isOver = (duration: Duration | undefined, now: number): boolean =>
  dayjs(duration?.end ?? null).isBefore(now);

/** What the member should know first of a class. Compact, it says nothing of the others in the queue. */
export function bookingStatus(one: Bookable, now: number, compact = true): StatusText[] {
  const { slots, waitingListBooking } = one;
  const state = calculateBookingState(one);
  const inLine = personsInLine(slots?.inWaitingList ?? 0);

  if (state === 'BOOKED') return [isBooked()];
  if (isOver(one.duration, now)) return [hasEnded()];
  if (state === 'OVERBOOKED_WAITINGLIST') {
    const own = placeInLine(waitingListBooking?.waitingListPosition);
    return compact ? [own] : [inLine, own];
  }
  const isLineUnknown = state === 'BOOKABLE_WAITINGLIST' && slots?.inWaitingList === undefined;
  if (state === 'NOT_BOOKABLE_PREBOOKING_FILLED' || isLineUnknown) return [isFull()];
  if (!slots) return [];
  if ((slots.leftToBook ?? 0) > 0) return [freePlaces(slots.leftToBook ?? 0)];
  if (slots.totalBookable !== slots.total || slots.inWaitingList !== 0) {
    return slots.hasWaitingList ? [inLine] : [];
  }
  return [firstInLine()];
}
