import type { Timeslot } from '@/api/booking/purchaseRecords';
import { dateText, rangeText } from '@/i18n/dates';
import { addDays, type Day } from '@/lib/days';

export interface DayColumn {
  day: Day;
  slots: Timeslot[];
}

/** A week's free times by day, in the service's order; for one member of staff, or for anyone. */
export const columnsOf = (monday: Day, slots: readonly Timeslot[], staff?: number): DayColumn[] =>
  Array.from({ length: 7 }, (_, index) => {
    const day = addDays(monday, index);
    return {
      day,
      slots: slots.filter(
        ({ duration, selectableResources }) =>
          dateText(duration.start, 'YYYY-MM-DD') === day &&
          (staff === undefined || selectableResources?.some(({ id }) => id === staff)),
      ),
    };
  });

/** "21 - 27 Dec", or "28 Dec - 3 Jan". */
export function weekText(monday: Day): string {
  const sunday = addDays(monday, 6);
  const first = dateText(monday, monday.slice(0, 7) === sunday.slice(0, 7) ? 'D' : 'D MMM');
  return rangeText(first, dateText(sunday, 'D MMM'));
}
