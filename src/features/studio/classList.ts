import type { StudioClass } from '@/api/studio/classRecords';
import type { Day } from '@/lib/days';

/** A day's classes at these gyms, earliest first. */
export const classesOn = (day: Day, classes: readonly StudioClass[], gyms: readonly number[]): StudioClass[] =>
  classes
    .filter(({ duration, gym }) => duration.start.startsWith(day) && gyms.includes(gym.id))
    .sort((one, other) => one.duration.start.localeCompare(other.duration.start));
