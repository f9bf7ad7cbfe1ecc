/*
 * Holds the Swedish texts of a campaign challenge, from the description and rules to the
 * leaderboard and winners.
 */
import type { Section } from '@/i18n/types';

/**
 * leaderboard_subtitle tells members that the ranking is by the share of weekly goals met, so it
 * has to match how positions are worked out.
 */
export const campaign_challenge: Section<'campaign_challenge'> = {
  description_title: 'Om utmaningen',
  show_description: 'Visa beskrivning',
  hide_description: 'Dölj beskrivning',
  join_button: 'Gå med i utmaningen',
  rules_title: 'Regler',
  leave_challenge: 'Lämna utmaningen',
  this_week_title: 'Den här veckan',
  leaderboard_title: 'Topplista',
  leaderboard_subtitle: 'Andel avklarade veckomål',
  last_week_title: 'Förra veckan',
  last_week_text: 'Se förra veckans vinnare',
  current_position_title: 'Din placering just nu',
  joined_title: 'Du är med!',
  joined_text: 'Logga dina pass för att klättra på topplistan. Lycka till!',
  winners_title: 'Vinnare',
  updating: 'Uppdaterar...',
};
