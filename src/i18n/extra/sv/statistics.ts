/*
 * Words the statistics cards, their averages and their counted units in Swedish.
 */
import type { statistics as english } from '../en/statistics';

/**
 * A record with an other form counts as a plural when count is given. Swedish has the same word in
 * both forms here, so 1 gives "1 pass" and 3 gives "3 pass".
 */
export const statistics: typeof english = {
  hide_card: 'Dölj {{name}}',
  show_card: 'Visa {{name}}',
  current_streaks: 'Pågående streaks',
  nothing_in_period: 'Inget loggat under den här perioden',
  x_workouts: { one: '{{count}} pass', other: '{{count}} pass' },
  x_steps: { one: '{{count}} steg', other: '{{count}} steg' },
  average_week: 'Snitt per vecka',
  average_day: 'Snitt per dag',
};
