/*
 * Holds the Swedish tab titles and the update message as two separate sections.
 */
import type { Section } from '@/i18n/types';

export const tabbar: Section<'tabbar'> = {
  home_title: 'Hem',
  my_training_title: 'Min träning',
  store_title: 'Butik',
  discover_title: 'Upptäck',
  social_title: 'Socialt',
  challenges_title: 'Utmaningar',
  missions_title: 'Uppdrag',
  gym_title: 'Mitt gym',
  menu_title: 'Mer',
  notifications_title: 'Notiser',
  me_title: 'Jag',
};

/**
 * A section of its own, so its text is codepush.updating and not part of tabbar.
 */
export const codepush: Section<'codepush'> = {
  updating: 'Uppdaterar',
};
