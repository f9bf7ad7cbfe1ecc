import type { statistics as english } from '../en/statistics';

export const statistics: typeof english = {
  hide_card: 'Skjul {{name}}',
  show_card: 'Vis {{name}}',
  current_streaks: 'Igangværende streaks',
  nothing_in_period: 'Intet logget i denne periode',
  x_workouts: { one: '{{count}} træning', other: '{{count}} træninger' },
};
