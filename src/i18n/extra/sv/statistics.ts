import type { statistics as english } from '../en/statistics';

export const statistics: typeof english = {
  hide_card: 'Dölj {{name}}',
  show_card: 'Visa {{name}}',
  current_streaks: 'Pågående streaks',
};
