import type { statistics as english } from '../en/statistics';

export const statistics: typeof english = {
  hide_card: 'Sakrij: {{name}}',
  show_card: 'Prikaži: {{name}}',
  current_streaks: 'Trenutačni nizovi',
};
