/*
 * Holds the Finnish calendar headings, worded in the plural because each names a group of entries.
 */
import type { Section } from '@/i18n/types';

export const calendar_sections: Section<'calendar_sections'> = {
  missed: 'Väliin jääneet',
  planned: 'Suunnitellut',
  performed: 'Tehdyt',
  notations: 'Merkinnät',
};
