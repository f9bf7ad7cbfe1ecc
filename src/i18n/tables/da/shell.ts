/*
 * Danish titles for the app's tabs, plus the text shown during an update, exported as two separate
 * sections.
 */
import type { Section } from '@/i18n/types';

export const tabbar: Section<'tabbar'> = {
  home_title: 'Hjem',
  my_training_title: 'Min træning',
  store_title: 'Butik',
  discover_title: 'Udforsk',
  social_title: 'Socialt',
  challenges_title: 'Udfordringer',
  missions_title: 'Missioner',
  gym_title: 'Mit center',
  menu_title: 'Mere',
  notifications_title: 'Notifikationer',
  me_title: 'Mig',
};

export const codepush: Section<'codepush'> = {
  updating: 'Opdaterer',
};
