/*
 * Supplies the Finnish texts for a campaign challenge, from its description and rules to the
 * weekly leaderboard and winners.
 */
import type { Section } from '@/i18n/types';

/**
 * The subtitle tells users that the ranking shows the share of weekly goals reached, so it must
 * change if the leaderboard measures something else.
 */
export const campaign_challenge: Section<'campaign_challenge'> = {
  description_title: 'Tietoa haasteesta',
  show_description: 'Näytä kuvaus',
  hide_description: 'Piilota kuvaus',
  join_button: 'Liity haasteeseen',
  rules_title: 'Säännöt',
  leave_challenge: 'Poistu haasteesta',
  this_week_title: 'Tämä viikko',
  leaderboard_title: 'Tuloslista',
  leaderboard_subtitle: 'Saavutettujen viikkotavoitteiden osuus',
  last_week_title: 'Viime viikko',
  last_week_text: 'Katso viime viikon voittajat',
  current_position_title: 'Sijoituksesi nyt',
  joined_title: 'Olet mukana!',
  joined_text: 'Kirjaa treenisi ja nouse tuloslistalla. Onnea matkaan!',
  winners_title: 'Voittajat',
  updating: 'Päivitetään...',
};
