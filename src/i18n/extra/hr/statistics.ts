/*
 * Croatian labels for the statistics cards and their totals.
 */
import type { Whole } from '@/i18n/types';
import type { statistics as english } from '../en/statistics';

/**
 * Few and other are spelled alike here, so only one stands out: "1 korak", "21 korak", but "3
 * koraka" and "11 koraka".
 */
export const statistics: Whole<typeof english> = {
  hide_card: 'Sakrij: {{name}}',
  show_card: 'Prikaži: {{name}}',
  current_streaks: 'Nizovi u tijeku',
  nothing_in_period: 'Ništa nije zabilježeno u ovom razdoblju',
  x_workouts: { one: '{{count}} trening', few: '{{count}} treninga', other: '{{count}} treninga' },
  x_steps: { one: '{{count}} korak', few: '{{count}} koraka', other: '{{count}} koraka' },
  average_week: 'Tjedni prosjek',
  average_day: 'Dnevni prosjek',
};
