import { dateText } from '@/i18n/dates';
import { joinTexts } from '@/lib/text';
import { bookingStatus } from '../brp/bookingState';
import { type BookedClass, lengthText, namesOf } from '../brp/classList';
import { BookingRow } from './BookingRow';

/** A class of the calendar. */
export function BrpBookingCard({ activity, onPress }: { activity: BookedClass; onPress: () => void }) {
  const { name, duration, instructors, businessUnit, locations } = activity;
  return (
    <BookingRow
      time={dateText(duration.start, 'HH:mm')}
      title={name}
      lines={[
        joinTexts([lengthText(duration), namesOf(instructors)], ' | '),
        joinTexts([businessUnit.name, namesOf(locations)], ' | '),
      ]}
      status={bookingStatus(activity, false)}
      onPress={onPress}
    />
  );
}
