import dayjs from 'dayjs';
import type { StudioClass } from '@/api/studio/classRecords';
import { brand } from '@/config/style';
import type { StatusText } from '@/features/booking/components/StatusLine';
import type { ClassAction } from '@/features/booking/components/useClassButton';
import {
  firstInLine,
  freePlaces,
  hasEnded,
  isBooked,
  personsInLine,
  placeInLine,
} from '@/features/booking/statusTexts';
import { strings } from '@/i18n/strings';

export const isOver = ({ duration }: StudioClass, now: number): boolean => dayjs(duration.end).isBefore(now);

export function classStatus(one: StudioClass, now: number): StatusText {
  const { bookingStatus, capacity, booked, queued, queuePosition } = one;
  if (bookingStatus === 'cancelled_by_gym') {
    return { text: strings('vdl.booking.cancelled_by_gym'), color: brand.colors.booking.full };
  }
  if (isOver(one, now)) return hasEnded();
  if (bookingStatus === 'booked') return isBooked();
  if (bookingStatus === 'queued') return placeInLine(queuePosition);
  if (booked < capacity) return freePlaces(capacity - booked);
  return queued > 0 ? personsInLine(queued) : firstInLine();
}

/** What the member can do about a class. Nothing once it has begun, or been called off. */
export function classAction(one: StudioClass, now: number): ClassAction | undefined {
  const { bookingStatus, capacity, booked, duration } = one;
  if (bookingStatus === 'cancelled_by_gym' || dayjs(duration.start).isBefore(now)) return undefined;
  if (bookingStatus === 'booked' || bookingStatus === 'queued') return 'cancel';
  return booked < capacity ? 'book' : 'lineUp';
}
