/*
 * Finnish texts for the diary: comments, figures, pictures, route and ranking.
 */
import type { diary as english } from '../en/diary';

/**
 * After a number the noun changes: "1 askel", but "250 askelta" in the partitive.
 */
export const diary: typeof english = {
  task_comment: 'Kirjoita kommentti tähän...',
  all_figures: 'Näytä kaikki arvot',
  fewer_figures: 'Näytä vähemmän arvoja',
  unread_message: 'Lukematon viesti',
  picture_x: 'Kuva {{number}}',
  route_map: 'Reittikartta',
  x_steps: { one: '{{count}} askel', other: '{{count}} askelta' },
  seconds: 'sekuntia',
  ranking: 'Ranking: {{rank}}',
  current_ranking: 'Nykyinen ranking',
};
