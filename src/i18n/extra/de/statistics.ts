import type { statistics as english } from '../en/statistics';

export const statistics: typeof english = {
  current_streaks: 'Aktuelle Serien',
};
