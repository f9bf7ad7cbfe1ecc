import { parseDecimal } from '@/lib/numbers';

/** An emptied field counts as 0. Null for a text that is no number. */
export const readNumber = (text: string): number | null => (text.trim() === '' ? 0 : parseDecimal(text));

/** The next whole unit in a direction, never below 0: from 22.5 it is 23 or 22. */
export const stepWhole = (value: number, step: 1 | -1): number =>
  step > 0 ? Math.floor(value) + 1 : Math.max(0, Math.ceil(value) - 1);
