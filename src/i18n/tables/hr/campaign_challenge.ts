/*
 * Supplies the Croatian texts for a campaign challenge: joining and leaving, rules, weekly
 * standings and winners.
 */
import type { Section } from '@/i18n/types';

/**
 * Keys match those of the Finnish campaign_challenge section, so a text added to one language
 * needs its counterpart in the other.
 */
export const campaign_challenge: Section<'campaign_challenge'> = {
  description_title: 'O izazovu',
  show_description: 'Prikaži opis',
  hide_description: 'Sakrij opis',
  join_button: 'Pridruži se izazovu',
  rules_title: 'Pravila',
  leave_challenge: 'Napusti izazov',
  this_week_title: 'Ovaj tjedan',
  leaderboard_title: 'Ljestvica',
  leaderboard_subtitle: 'Udio ostvarenih tjednih ciljeva',
  last_week_title: 'Prošli tjedan',
  last_week_text: 'Pogledaj prošlotjedne pobjednike',
  current_position_title: 'Tvoje trenutačno mjesto',
  joined_title: 'U igri si!',
  joined_text: 'Bilježi treninge i penji se na ljestvici. Sretno!',
  winners_title: 'Pobjednici',
  updating: 'Ažuriranje...',
};
