/*
 * German wording for a challenge: joining, leaving, rules, weekly results and the leaderboard.
 */
import type { Section } from '@/i18n/types';

/**
 * The leaderboard subtitle says that places depend on the share of weekly goals reached, not on
 * total training, so it has to follow any change in how the ranking is calculated.
 */
export const campaign_challenge: Section<'campaign_challenge'> = {
  description_title: 'Über die Challenge',
  show_description: 'Beschreibung anzeigen',
  hide_description: 'Beschreibung ausblenden',
  join_button: 'Mitmachen',
  rules_title: 'Regeln',
  leave_challenge: 'Challenge verlassen',
  this_week_title: 'Diese Woche',
  leaderboard_title: 'Rangliste',
  leaderboard_subtitle: 'Anteil der erreichten Wochenziele',
  last_week_title: 'Letzte Woche',
  last_week_text: 'Sieh, wer letzte Woche gewonnen hat',
  current_position_title: 'Dein aktueller Platz',
  joined_title: 'Du bist dabei!',
  joined_text: 'Trage deine Workouts ein und klettere in der Rangliste nach oben. Viel Erfolg!',
  winners_title: 'Gewinner',
  updating: 'Wird aktualisiert...',
};
