import dayjs from 'dayjs';
import type { Participation } from '@/api/booking/chain/records';
import { brand } from '@/config/style';
import { strings } from '@/i18n/strings';
import type { StatusText } from '../components/StatusLine';
import { freePlaces, hasEnded, isBooked, isFull, openLine, placeInLine } from '../statusTexts';

/** In the gym's own time, which is taken for the phone's. */
export const startOf = ({ booking, startTime }: Participation) => dayjs(`${booking.date}T${startTime ?? '00:00'}`);

/** Without a time, it may be at any hour of its day. */
export const isOver = (one: Participation, now: number): boolean =>
  (one.startTime ? startOf(one).add(one.duration, 'minute') : startOf(one).endOf('day')).isBefore(now);

/** Nothing can be done about it any more, or not yet. */
export const isClosed = (one: Participation, now: number): boolean =>
  isOver(one, now) || one.state.startsWith('NOT_BOOKABLE');

const { booked, full } = brand.colors.booking;

const lines: Partial<Record<string, (one: Participation) => StatusText | undefined>> = {
  // Its figures may be missing, or older than its state.
  BOOKABLE: ({ booking: { capacity = 0, booked: taken = capacity } }) =>
    taken < capacity ? freePlaces(capacity - taken) : undefined,
  BOOKABLE_WAITINGLIST: ({ booking: { queued } }) => openLine(queued),
  BOOKED: isBooked,
  OVERBOOKED_WAITINGLIST: ({ queuePosition }) => placeInLine(queuePosition),
  PARTICIPATION: () => ({ text: strings('vdl.booking.checked_in'), color: booked }),
  OVERBOOKED_SHOWED_UP: ({ queuePosition }) => ({
    text: queuePosition
      ? strings('booking.checked_in_place', { position: queuePosition })
      : strings('vdl.booking.checked_in'),
    color: booked,
  }),
  NOT_BOOKABLE_PREBOOKING_FILLED: isFull,
};

/** How a class or booking of the chain stands for the member. */
export function classStatus(one: Participation, now: number): StatusText[] {
  if (isOver(one, now)) return [hasEnded()];
  // It can be booked, but not by who holds as many bookings as they may. Its page says so in full.
  if (one.state === 'NOT_BOOKABLE_MAX_SIMULTANEOUS') return [];
  const line = lines[one.state]?.(one);
  if (line) return [line];
  return isClosed(one, now) ? [{ text: strings('vdl.booking.closed'), color: full }] : [];
}
