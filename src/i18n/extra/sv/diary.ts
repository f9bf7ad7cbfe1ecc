/*
 * Swedish diary texts for comments, figures, pictures and rankings.
 */
import type { diary as english } from '../en/diary';

/**
 * "Steg" is the same in singular and plural, so both forms of x_steps match.
 */
export const diary: typeof english = {
  task_comment: 'Skriv en kommentar här...',
  all_figures: 'Visa alla värden',
  fewer_figures: 'Visa färre värden',
  unread_message: 'Oläst meddelande',
  picture_x: 'Bild {{number}}',
  route_map: 'Karta över rutten',
  x_steps: { one: '{{count}} steg', other: '{{count}} steg' },
  seconds: 'sekunder',
  ranking: 'Ranking: {{rank}}',
  current_ranking: 'Aktuell ranking',
};
