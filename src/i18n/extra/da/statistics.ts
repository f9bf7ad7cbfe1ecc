/*
 * Danish labels for statistics cards, streaks, totals and averages.
 */
import type { statistics as english } from '../en/statistics';

/**
 * Danish has one word for step and steps, so both forms of x_steps match, while 1 træning becomes
 * 3 træninger.
 */
export const statistics: typeof english = {
  hide_card: 'Skjul {{name}}',
  show_card: 'Vis {{name}}',
  current_streaks: 'Igangværende streaks',
  nothing_in_period: 'Intet logget i denne periode',
  x_workouts: { one: '{{count}} træning', other: '{{count}} træninger' },
  x_steps: { one: '{{count}} skridt', other: '{{count}} skridt' },
  average_week: 'Gennemsnit pr. uge',
  average_day: 'Gennemsnit pr. dag',
};
