/*
 * German labels for statistics cards, streaks, totals and averages.
 */
import type { statistics as english } from '../en/statistics';

/**
 * A count of 1 reads "1 Workout" and 3 reads "3 Workouts"; the key names one and other must stay.
 */
export const statistics: typeof english = {
  hide_card: '{{name}} ausblenden',
  show_card: '{{name}} anzeigen',
  current_streaks: 'Laufende Serien',
  nothing_in_period: 'In diesem Zeitraum ist nichts erfasst',
  x_workouts: { one: '{{count}} Workout', other: '{{count}} Workouts' },
  x_steps: { one: '{{count}} Schritt', other: '{{count}} Schritte' },
  average_week: 'Durchschnitt pro Woche',
  average_day: 'Durchschnitt pro Tag',
};
