/*
 * Norwegian diary texts for comments, figures, pictures and rankings.
 */
import type { diary as english } from '../en/diary';

/**
 * "Skritt" is the same in singular and plural, so both forms of x_steps match.
 */
export const diary: typeof english = {
  task_comment: 'Skriv en kommentar her...',
  all_figures: 'Vis alle verdier',
  fewer_figures: 'Vis færre verdier',
  unread_message: 'Ulest melding',
  picture_x: 'Bilde {{number}}',
  route_map: 'Kart over ruten',
  x_steps: { one: '{{count}} skritt', other: '{{count}} skritt' },
  seconds: 'sekunder',
  ranking: 'Rangering: {{rank}}',
  current_ranking: 'Nåværende rangering',
};
