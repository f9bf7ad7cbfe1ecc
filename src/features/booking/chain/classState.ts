import dayjs from 'dayjs';
import type { Participation } from '@/api/fendra/bookingRecords';
import { brand } from '@/config/style';
import { strings } from '@/i18n/strings';
import { joinTexts } from '@/lib/text';
import type { StatusText } from '../components/StatusLine';

/** In the gym's own time, which is taken for the phone's. */
export const startOf = ({ booking, startTime }: Participation) => dayjs(`${booking.date}T${startTime ?? '00:00'}`);

export const isOver = (one: Participation): boolean => startOf(one).add(one.duration, 'minute').isBefore(Date.now());

/** Nothing can be done about it any more, or not yet. */
export const isClosed = (one: Participation): boolean => isOver(one) || one.state.startsWith('NOT_BOOKABLE');

const { booked, full, queue } = brand.colors.booking;

const lines: Partial<Record<string, (one: Participation) => StatusText>> = {
  BOOKABLE: ({ booking: { capacity = 0, booked: taken = 0 } }) => ({
    text: `${Math.max(0, capacity - taken)} ${strings('vdl.booking.available_spots')}`,
    color: booked,
    quiet: true,
  }),
  BOOKABLE_WAITINGLIST: ({ booking: { queued } }) => ({
    text: queued
      ? joinTexts([queued, strings('vdl.booking.persons_in_line')], ' ')
      : strings('booking.grab_first_in_line'),
    color: queue,
  }),
  BOOKED: () => ({ text: strings('vdl.booking.booked'), color: booked }),
  OVERBOOKED_WAITINGLIST: ({ queuePosition }) => ({
    text: joinTexts([strings('vdl.booking.queue_position'), queuePosition], ' '),
    color: brand.colors.highlight,
  }),
  PARTICIPATION: () => ({ text: strings('vdl.booking.checked_in'), color: booked }),
  OVERBOOKED_SHOWED_UP: ({ queuePosition }) => ({
    text: joinTexts([strings('vdl.booking.checked_in'), strings('gym.queue_position'), queuePosition], ' '),
    color: booked,
  }),
  NOT_BOOKABLE_PREBOOKING_FILLED: () => ({ text: strings('vdl.booking.full'), color: full }),
};

/** How a class or booking of the chain stands for the member. */
export function classStatus(one: Participation): StatusText[] {
  if (isOver(one)) return [{ text: strings('home.manage_subscriptions.status.ended'), color: full }];
  const line = lines[one.state]?.(one);
  if (line) return [line];
  return isClosed(one) ? [{ text: strings('vdl.booking.closed'), color: full }] : [];
}
