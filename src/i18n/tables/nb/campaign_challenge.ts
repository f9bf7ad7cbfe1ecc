/*
 * Norwegian texts for a campaign challenge, covering its rules, joining, leaving and weekly
 * results.
 */
import type { Section } from '@/i18n/types';

/**
 * The leaderboard subtitle says that ranking shows the share of weekly goals reached, not total
 * training, so keep it in line with the scoring.
 */
export const campaign_challenge: Section<'campaign_challenge'> = {
  description_title: 'Om utfordringen',
  show_description: 'Vis beskrivelse',
  hide_description: 'Skjul beskrivelse',
  join_button: 'Bli med i utfordringen',
  rules_title: 'Regler',
  leave_challenge: 'Forlat utfordringen',
  this_week_title: 'Denne uken',
  leaderboard_title: 'Toppliste',
  leaderboard_subtitle: 'Andel ukemål som er nådd',
  last_week_title: 'Forrige uke',
  last_week_text: 'Se forrige ukes vinnere',
  current_position_title: 'Din plassering nå',
  joined_title: 'Du er med!',
  joined_text: 'Logg øktene dine for å klatre på topplisten. Lykke til!',
  winners_title: 'Vinnere',
  updating: 'Oppdaterer...',
};
