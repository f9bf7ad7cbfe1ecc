import dayjs from 'dayjs';
import type { BrpBooking, Duration, Slots } from '@/api/booking/records';
import { brand } from '@/config/style';
import { strings } from '@/i18n/strings';
import { joinTexts } from '@/lib/text';
import type { StatusText } from '../components/StatusLine';

export type BookingState =
  'BOOKABLE' | 'BOOKED' | 'OVERBOOKED_WAITINGLIST' | 'BOOKABLE_WAITINGLIST' | 'NOT_BOOKABLE_PREBOOKING_FILLED';

/** A class, one of the member's bookings, or a class with what the member has booked of it. */
export interface Bookable extends Partial<Pick<BrpBooking, 'groupActivityBooking' | 'waitingListBooking'>> {
  duration?: Duration;
  slots?: Partial<Slots>;
}

/** An own booking outranks the slots, and a place in the queue any other. */
export function calculateBookingState(one: Bookable | undefined): BookingState {
  if (one?.waitingListBooking) return 'OVERBOOKED_WAITINGLIST';
  if (one?.groupActivityBooking) return 'BOOKED';
  if (one?.slots?.leftToBook !== 0) return 'BOOKABLE';
  return one.slots.hasWaitingList === 1 ? 'BOOKABLE_WAITINGLIST' : 'NOT_BOOKABLE_PREBOOKING_FILLED';
}

export const isOver = (duration: Duration | undefined): boolean => dayjs(duration?.end ?? null).isBefore(Date.now());

const { booked, full, queue } = brand.colors.booking;

/** What the member should know first of a class. Compact, it says nothing of the others in the queue. */
export function bookingStatus(one: Bookable, compact = true): StatusText[] {
  const { slots, waitingListBooking } = one;
  const state = calculateBookingState(one);
  const inLine = { text: joinTexts([String(slots?.inWaitingList ?? 0), strings('vdl.booking.persons_in_line')], ' ') };

  if (state === 'BOOKED') return [{ text: strings('vdl.booking.booked'), color: booked }];
  if (isOver(one.duration)) return [{ text: strings('home.manage_subscriptions.status.ended'), color: full }];
  if (state === 'OVERBOOKED_WAITINGLIST') {
    const position = joinTexts([strings('vdl.booking.queue_position'), waitingListBooking?.waitingListPosition], ' ');
    const own = { text: position, color: brand.colors.highlight };
    return compact ? [own] : [{ ...inLine, color: queue }, own];
  }
  if (state === 'NOT_BOOKABLE_PREBOOKING_FILLED') return [{ text: strings('vdl.booking.full'), color: full }];
  if (!slots) return [];
  if ((slots.leftToBook ?? 0) > 0) {
    const places = joinTexts([slots.leftToBook, strings('vdl.booking.available_spots')], ' ');
    return [{ text: places, color: booked, quiet: true }];
  }
  if (slots.totalBookable !== slots.total || slots.inWaitingList !== 0) {
    return slots.hasWaitingList ? [{ ...inLine, color: queue }] : [];
  }
  return [{ text: strings('booking.grab_first_in_line'), color: queue }];
}
