import dayjs from 'dayjs';
import type { Timeslot } from '@/api/booking/purchaseRecords';
import { dateText, rangeText } from '@/i18n/dates';
import { addDays, type Day } from '@/lib/days';
import type { BrpPayment } from '@/store/booking/brp/reducer';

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

/** The service calls a time taken that an order of the member's own still holds, though they can go on with it. */
export function withHeldTimes(
  slots: readonly Timeslot[],
  orders: readonly BrpPayment[],
  service: number,
  now: number,
): Timeslot[] {
  const all = [...slots];
  for (const { state, time } of orders) {
    if (state !== 'unpaid' || time?.service !== service) continue;
    const { timeslot, resource } = time;
    // An order may outlast its time.
    if (!dayjs(timeslot.duration.start).isAfter(now)) continue;
    const place = all.findIndex(({ duration }) => duration.start >= timeslot.duration.start);
    const free = all[place]?.duration.start === timeslot.duration.start ? all[place] : undefined;
    if (free && !resource) continue;
    // Others of the staff may be free then.
    const others = free?.selectableResources?.filter(({ id }) => id !== resource?.id) ?? [];
    const slot = { ...(free ?? timeslot), selectableResources: resource && [...others, resource] };
    all.splice(place < 0 ? all.length : place, free ? 1 : 0, slot);
  }
  return all;
}

/** "21 - 27 Dec", or "28 Dec - 3 Jan". */
export function weekText(monday: Day): string {
  const sunday = addDays(monday, 6);
  const first = dateText(monday, monday.slice(0, 7) === sunday.slice(0, 7) ? 'D' : 'D MMM');
  return rangeText(first, dateText(sunday, 'D MMM'));
}
