import { brand } from '@/config/style';
import { strings } from '@/i18n/strings';
import { amountText } from '@/i18n/unitTexts';
import { joinTexts } from '@/lib/text';
import type { StatusText } from './components/StatusLine';

const { light_text } = brand.colors;
const { booked, full, queue } = brand.colors.booking;

// How a class stands for the member, as every booking system says it.

export const isBooked = (): StatusText => ({ text: strings('vdl.booking.booked'), color: booked });

export const hasEnded = (): StatusText => ({
  text: strings('home.manage_subscriptions.status.ended'),
  color: light_text,
  quiet: true,
});

export const isFull = (): StatusText => ({ text: strings('vdl.booking.full'), color: full });

export const freePlaces = (count: number): StatusText => ({
  text: count === 1 ? strings('booking.one_vacancy') : amountText(count, strings('vdl.booking.available_spots')),
  color: booked,
  quiet: true,
});

export const personsInLine = (count: number): StatusText => ({
  text: amountText(count, strings('vdl.booking.persons_in_line')),
  color: queue,
});

export const firstInLine = (): StatusText => ({ text: strings('booking.grab_first_in_line'), color: queue });

/** Of a full class whose queue the member can join. Not every gym tells how long that is. */
export function openLine(count: number | undefined): StatusText {
  if (count === undefined) return isFull();
  return count > 0 ? personsInLine(count) : firstInLine();
}

export const placeInLine = (position: number | undefined): StatusText => ({
  text: position
    ? joinTexts([strings('vdl.booking.queue_position'), amountText(position)], ' ')
    : strings('vdl.booking.queued'),
  color: queue,
});
