import type { statistics as english } from '../en/statistics';

export const statistics: typeof english = {
  hide_card: 'Sakrij: {{name}}',
  show_card: 'Prikaži: {{name}}',
  current_streaks: 'Trenutačni nizovi',
  nothing_in_period: 'Ništa nije zabilježeno u ovom razdoblju',
  x_workouts: { one: '{{count}} trening', other: '{{count}} treninga' },
};
