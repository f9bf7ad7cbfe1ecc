/*
 * Norwegian tab titles, kept to one or two words, plus a separate update text.
 */
import type { Section } from '@/i18n/types';

export const tabbar: Section<'tabbar'> = {
  home_title: 'Hjem',
  my_training_title: 'Min trening',
  store_title: 'Butikk',
  discover_title: 'Utforsk',
  social_title: 'Sosialt',
  challenges_title: 'Utfordringer',
  missions_title: 'Oppdrag',
  gym_title: 'Mitt senter',
  menu_title: 'Mer',
  notifications_title: 'Varsler',
  me_title: 'Meg',
};

/**
 * A present-tense verb, so it describes an update in progress.
 */
export const codepush: Section<'codepush'> = {
  updating: 'Oppdaterer',
};
