/*
 * Finnish labels for the statistics cards and their totals.
 */
import type { statistics as english } from '../en/statistics';

/**
 * Finnish uses one for 1 and other for the rest, 0 included: "1 askel", but "0 askelta" and "5
 * askelta".
 */
export const statistics: typeof english = {
  hide_card: 'Piilota: {{name}}',
  show_card: 'Näytä: {{name}}',
  current_streaks: 'Käynnissä olevat putket',
  nothing_in_period: 'Ei kirjauksia tällä ajanjaksolla',
  x_workouts: { one: '{{count}} treeni', other: '{{count}} treeniä' },
  x_steps: { one: '{{count}} askel', other: '{{count}} askelta' },
  average_week: 'Keskiarvo viikossa',
  average_day: 'Keskiarvo päivässä',
};
