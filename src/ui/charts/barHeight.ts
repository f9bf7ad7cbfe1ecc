import { clamp, numberOf } from '@/lib/numbers';

const STUB = 3;

/** The height of a bar among bars whose tallest stands for `most`. A value of 0 shows a stub, what is to come nothing. */
export const barHeight = (value: number | null, most: number, fullHeight: number): number =>
  value === null
    ? 0
    : clamp((fullHeight * (numberOf(value) ?? 0)) / Math.max(numberOf(most) ?? 0, 1), STUB, fullHeight);
