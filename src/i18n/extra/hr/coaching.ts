/*
 * Croatian day count for coaching: "21 dan", "3 dana", "11 dana".
 */
import type { Whole } from '@/i18n/types';
import type { coaching as english } from '../en/coaching';

export const coaching: Whole<typeof english> = {
  x_days: { one: '{{count}} dan', few: '{{count}} dana', other: '{{count}} dana' },
};
