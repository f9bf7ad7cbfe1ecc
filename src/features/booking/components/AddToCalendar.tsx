/*
 * Shows a button that hands a class, with its times as ISO texts in UTC, to the phone's calendar.
 * It draws nothing when either time is invalid.
 */
import type dayjs from 'dayjs';
import { brand } from '@/config/style';
import { strings } from '@/i18n/strings';
import { addToCalendar } from '@/platform/addToCalendar';
import { OutlineButton } from '@/ui/buttons/OutlineButton';
import { GUTTER } from '@/ui/layout/Section';

interface Props {
  title: string;
  start: dayjs.Dayjs;
  end: dayjs.Dayjs;
  location: string;
  notes?: string;
}

/** Puts a booked class into the phone's own calendar, if its times can be read. */
export function AddToCalendar({ title, start, end, location, notes }: Props) {
  // Must come before the button, as toISOString throws on an invalid date.
  if (!start.isValid() || !end.isValid()) return null;
  return (
    <OutlineButton
      text={strings('home.add_to_calendar')}
      size="medium"
      color={brand.colors.primary}
      onPress={() =>
        addToCalendar({ title, startDate: start.toISOString(), endDate: end.toISOString(), location, notes })
      }
      style={{ marginHorizontal: GUTTER }}
    />
  );
}
