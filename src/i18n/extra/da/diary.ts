/*
 * Danish texts for the diary. "Skridt" does not change in the plural, so both forms of `x_steps`
 * read alike.
 */
import type { diary as english } from '../en/diary';

export const diary: typeof english = {
  task_comment: 'Skriv en kommentar her...',
  all_figures: 'Vis alle værdier',
  fewer_figures: 'Vis færre værdier',
  unread_message: 'Ulæst besked',
  picture_x: 'Billede {{number}}',
  route_map: 'Kort over ruten',
  x_steps: { one: '{{count}} skridt', other: '{{count}} skridt' },
  seconds: 'sekunder',
  ranking: 'Rangering: {{rank}}',
  current_ranking: 'Aktuel rangering',
};
