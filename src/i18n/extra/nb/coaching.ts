/*
 * Norwegian day count for coaching: "1 dag", otherwise "dager", also for 0.
 */
import type { coaching as english } from '../en/coaching';

export const coaching: typeof english = {
  x_days: { one: '{{count}} dag', other: '{{count}} dager' },
};
