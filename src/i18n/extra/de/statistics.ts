import type { statistics as english } from '../en/statistics';

export const statistics: typeof english = {
  hide_card: '{{name}} ausblenden',
  show_card: '{{name}} anzeigen',
  current_streaks: 'Aktuelle Serien',
  nothing_in_period: 'In diesem Zeitraum ist nichts erfasst',
  x_workouts: { one: '{{count}} Workout', other: '{{count}} Workouts' },
};
