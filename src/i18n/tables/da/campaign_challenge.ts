/*
 * Danish texts for a challenge, from joining and rules to the weekly leaderboard and its winners.
 */
import type { Section } from '@/i18n/types';

/**
 * The leaderboard subtitle says that places go by the share of weekly goals reached, so it must
 * fit how the ranking is counted.
 */
export const campaign_challenge: Section<'campaign_challenge'> = {
  description_title: 'Om udfordringen',
  show_description: 'Vis beskrivelse',
  hide_description: 'Skjul beskrivelse',
  join_button: 'Deltag i udfordringen',
  rules_title: 'Regler',
  leave_challenge: 'Forlad udfordringen',
  this_week_title: 'Denne uge',
  leaderboard_title: 'Rangliste',
  leaderboard_subtitle: 'Andel af nåede ugemål',
  last_week_title: 'Sidste uge',
  last_week_text: 'Se sidste uges vindere',
  current_position_title: 'Din placering lige nu',
  joined_title: 'Du er med!',
  joined_text: 'Registrer din træning, og klatr op ad ranglisten. Held og lykke!',
  winners_title: 'Vindere',
  updating: 'Opdaterer...',
};
