import dayjs from 'dayjs';
import type { StudioClass } from '@/api/studio/classRecords';
import { inOrder } from '@/features/booking/classOrder';
import type { Day } from '@/lib/days';

/** A day's classes at these gyms. */
export const classesOn = (
  day: Day,
  classes: readonly StudioClass[],
  gyms: readonly number[],
  now: number,
): StudioClass[] =>
  inOrder(
    classes.filter(({ duration, gym }) => duration.start.startsWith(day) && gyms.includes(gym.id)),
    ({ duration }) => dayjs(duration.start),
    now,
  );
