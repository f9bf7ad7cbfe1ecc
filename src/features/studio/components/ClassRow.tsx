/*
 * Shows one class as a row in a list, with its time, length, instructors, gym and room. The
 * present time is read once per render, so the status text and the over mark are judged by the
 * same moment and cannot disagree.
 */
import type { StudioClass } from '@/api/studio/classRecords';
import { lengthText, namesOf } from '@/features/booking/classList';
import { BookingRow } from '@/features/booking/components/BookingRow';
import { dateText } from '@/i18n/dates';
import { joinTexts } from '@/lib/text';
import { useNow } from '@/ui/useNow';
import { classStatus, isOver } from '../classState';

export function ClassRow({ one, onPress }: { one: StudioClass; onPress: () => void }) {
  const now = useNow();
  const { name, duration, instructors, gym, room } = one;
  return (
    <BookingRow
      time={dateText(duration.start, 'HH:mm')}
      title={name}
      lines={[joinTexts([lengthText(duration), namesOf(instructors)], ' | '), joinTexts([gym.name, room], ' | ')]}
      status={classStatus(one, now)}
      over={isOver(one, now)}
      onPress={onPress}
    />
  );
}
