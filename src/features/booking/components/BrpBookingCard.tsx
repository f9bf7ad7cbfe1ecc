/*
 * Turns a calendar class into a BookingRow: its start, its name, a line with length and
 * instructors, and one with gym and rooms.
 */
import { dateText } from '@/i18n/dates';
import { joinTexts } from '@/lib/text';
import type { BookedClass } from '@/store/booking/brp/ownBookings';
import { useNow } from '@/ui/useNow';
import { bookingStatus, isOver } from '../brp/bookingState';
import { lengthText, namesOf } from '../classList';
import { BookingRow } from './BookingRow';

/** A class of the calendar. */
export function BrpBookingCard({ activity, onPress }: { activity: BookedClass; onPress: () => void }) {
  // One moment serves both the status and the fading, so the two cannot disagree about whether the
  // class has ended.
  const now = useNow();
  const { name, duration, instructors, businessUnit, locations } = activity;
  return (
    <BookingRow
      time={dateText(duration.start, 'HH:mm')}
      title={name}
      lines={[
        joinTexts([lengthText(duration), namesOf(instructors)], ' | '),
        joinTexts([businessUnit.name, namesOf(locations)], ' | '),
      ]}
      status={bookingStatus(activity, now, false)}
      over={isOver(duration, now)}
      onPress={onPress}
    />
  );
}
