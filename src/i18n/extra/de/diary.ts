/*
 * German texts for the diary: comments, figures, pictures, route and ranking.
 */
import type { diary as english } from '../en/diary';

/**
 * The step count needs both forms: 1 gives "1 Schritt", 250 gives "250 Schritte".
 */
export const diary: typeof english = {
  task_comment: 'Schreib hier einen Kommentar...',
  all_figures: 'Alle Werte anzeigen',
  fewer_figures: 'Weniger Werte anzeigen',
  unread_message: 'Ungelesene Nachricht',
  picture_x: 'Bild {{number}}',
  route_map: 'Karte der Strecke',
  x_steps: { one: '{{count}} Schritt', other: '{{count}} Schritte' },
  seconds: 'Sekunden',
  ranking: 'Ranking: {{rank}}',
  current_ranking: 'Aktuelles Ranking',
};
