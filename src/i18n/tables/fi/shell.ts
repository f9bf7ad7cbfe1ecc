/*
 * Exports two Finnish sections, the tab titles and the update text, which table.ts imports
 * together.
 */
import type { Section } from '@/i18n/types';

export const tabbar: Section<'tabbar'> = {
  home_title: 'Koti',
  my_training_title: 'Treenini',
  store_title: 'Kauppa',
  discover_title: 'Löydä',
  social_title: 'Yhteisö',
  challenges_title: 'Haasteet',
  missions_title: 'Tehtävät',
  gym_title: 'Oma sali',
  menu_title: 'Lisää',
  notifications_title: 'Ilmoitukset',
  me_title: 'Minä',
};

/**
 * table.ts takes its codepush section from here.
 */
export const codepush: Section<'codepush'> = {
  updating: 'Päivitetään',
};
