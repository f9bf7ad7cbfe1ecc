import type { Day } from '@/lib/days';

/** Whole years. Days compare as texts, so the month and the day tell whether this year's birthday has been. */
export const ageOn = (day: Day, birthDate: Day): number =>
  Number(day.slice(0, 4)) - Number(birthDate.slice(0, 4)) - (day.slice(5) < birthDate.slice(5, 10) ? 1 : 0);
