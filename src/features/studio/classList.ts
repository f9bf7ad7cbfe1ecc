import type { Named } from '@/api/booking/records';
import type { StudioClass } from '@/api/studio/classRecords';
import type { Day } from '@/lib/days';

/** A day's classes, earliest first, at the chosen gyms or else at the member's own. */
export function classesOn(
  day: Day,
  classes: readonly StudioClass[],
  gyms: readonly number[],
  home: Named | undefined,
): StudioClass[] {
  const shown = gyms.length > 0 || !home ? gyms : [home.id];
  return classes
    .filter(({ duration, gym }) => duration.start.startsWith(day) && (shown.length === 0 || shown.includes(gym.id)))
    .sort((one, other) => one.duration.start.localeCompare(other.duration.start));
}
