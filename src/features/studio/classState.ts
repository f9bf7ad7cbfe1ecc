/*
 * Turns a studio class and the present time into the status texts shown for it and the one action
 * open to the member. Both answers test in a fixed order, with a class called off by the gym
 * first, and share one count of places left.
 */
import dayjs from 'dayjs';
import type { StudioClass } from '@/api/studio/classRecords';
import { brand } from '@/config/style';
import type { StatusText } from '@/features/booking/components/StatusLine';
import type { ClassAction } from '@/features/booking/components/useClassButton';
import { freePlaces, hasEnded, isBooked, openLine, placeInLine } from '@/features/booking/statusTexts';
import { strings } from '@/i18n/strings';

export const isOver = ({ duration }: StudioClass, now: number): boolean => dayjs(duration.end).isBefore(now);

/** Undefined where the studio tells no figures. */
const placesLeft = ({ capacity, booked }: StudioClass) =>
  capacity === undefined || booked === undefined ? undefined : capacity - booked;

export function classStatus(one: StudioClass, now: number): StatusText[] {
  const { bookingStatus, queued, queuePosition } = one;
  if (bookingStatus === 'cancelled_by_gym') {
    return [{ text: strings('vdl.booking.cancelled_by_gym'), color: brand.colors.booking.full }];
  }
  // Tested before the booking, so a booked class that has ended reads as ended.
  if (isOver(one, now)) return [hasEnded()];
  if (bookingStatus === 'booked') return [isBooked()];
  if (bookingStatus === 'queued') return [placeInLine(queuePosition)];
  const left = placesLeft(one);
  if (left === undefined) return [];
  // With 20 places and 18 booked, 2 are free; with 20 booked, 0 are left and openLine is shown
  // instead.
  return [left > 0 ? freePlaces(left) : openLine(queued)];
}

/** What the member can do about a class. Nothing once it has begun, or been called off. */
export function classAction(one: StudioClass, now: number): ClassAction | undefined {
  const { bookingStatus, duration } = one;
  if (bookingStatus === 'cancelled_by_gym' || dayjs(duration.start).isBefore(now)) return undefined;
  if (bookingStatus === 'booked' || bookingStatus === 'queued') return 'cancel';
  // Unknown figures count as one free place, so such a class can still be booked.
  return (placesLeft(one) ?? 1) > 0 ? 'book' : 'lineUp';
}
