import { twoDigits } from '@/lib/days';
import { clamp } from '@/lib/numbers';

export interface DurationSteps {
  plus: (value: number) => number;
  minus: (value: number) => number;
  read: (typed: string) => number;
  show: (value: number) => string;
}

const wholeNumber = (typed: string) => Number.parseInt(typed, 10) || 0;

export const hourSteps: DurationSteps = {
  plus: (value) => value + 1,
  minus: (value) => Math.max(0, value - 1),
  read: (typed) => Math.max(0, wholeNumber(typed)),
  show: String,
};

/** Minutes and seconds wrap around. Typed, they may be 60, so that a full minute or hour needs no other column. */
export const sixtySteps: DurationSteps = {
  plus: (value) => (value >= 59 ? 0 : value + 1),
  minus: (value) => (value === 0 ? 59 : value - 1),
  read: (typed) => clamp(wholeNumber(typed), 0, 60),
  show: twoDigits,
};
