import type { Day } from '@/lib/days';

/** Whole years. Days compare as texts, so the month and the day tell whether this year's birthday has been. */
export const ageOn = (day: Day, birthDate: Day): number =>
  Number(day.slice(0, 4)) - Number(birthDate.slice(0, 4)) - (day.slice(5) < birthDate.slice(5, 10) ? 1 : 0);

export const TALLEST_BAR = 100;

/** Even a week without training shows a stub. */
export const barHeight = (minutes: number, mostMinutes: number): number =>
  Math.max(3, (TALLEST_BAR * minutes) / Math.max(mostMinutes, 1));
