/*
 * Norwegian labels for the statistics cards and their totals.
 */
import type { statistics as english } from '../en/statistics';

/**
 * Workouts change form, "1 økt" but "2 økter", while "skritt" stays as it is.
 */
export const statistics: typeof english = {
  hide_card: 'Skjul {{name}}',
  show_card: 'Vis {{name}}',
  current_streaks: 'Pågående streaks',
  nothing_in_period: 'Ingenting logget i denne perioden',
  x_workouts: { one: '{{count}} økt', other: '{{count}} økter' },
  x_steps: { one: '{{count}} skritt', other: '{{count}} skritt' },
  average_week: 'Snitt per uke',
  average_day: 'Snitt per dag',
};
