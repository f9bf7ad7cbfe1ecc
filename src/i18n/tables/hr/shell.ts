/*
 * Croatian tab titles, kept to one or two words, plus a separate update text.
 */
import type { Section } from '@/i18n/types';

export const tabbar: Section<'tabbar'> = {
  home_title: 'Početna',
  my_training_title: 'Moj trening',
  store_title: 'Trgovina',
  discover_title: 'Otkrij',
  social_title: 'Zajednica',
  challenges_title: 'Izazovi',
  missions_title: 'Misije',
  gym_title: 'Moja teretana',
  menu_title: 'Više',
  notifications_title: 'Obavijesti',
  me_title: 'Ja',
};

/**
 * A noun meaning "update", so it reads as a status, not a command.
 */
export const codepush: Section<'codepush'> = {
  updating: 'Ažuriranje',
};
