/*
 * Danish labels for the settings menu, with the question asked before logging out.
 */
import type { Section } from '@/i18n/types';

export const homeSettings: Section<'home'>['settings'] = {
  title: 'Indstillinger',
  connections: 'Forbindelser',
  help: 'Hjælp',
  user_terms: 'Brugervilkår',
  privacy: 'Privatlivspolitik',
  logout: 'Log ud',
  logout_question: 'Vil du logge ud?',
};
