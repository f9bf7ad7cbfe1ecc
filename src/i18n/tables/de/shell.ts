/*
 * Holds the German tab titles and, as a section of its own, the text for a running update.
 */
import type { Section } from '@/i18n/types';

export const tabbar: Section<'tabbar'> = {
  home_title: 'Start',
  my_training_title: 'Mein Training',
  store_title: 'Shop',
  discover_title: 'Entdecken',
  social_title: 'Community',
  challenges_title: 'Challenges',
  missions_title: 'Missionen',
  gym_title: 'Mein Studio',
  menu_title: 'Mehr',
  notifications_title: 'Mitteilungen',
  me_title: 'Ich',
};

export const codepush: Section<'codepush'> = {
  updating: 'Wird aktualisiert',
};
