/*
 * Two Croatian lead-ins about workout visibility, each ending in a space before what follows.
 */
import type { Section } from '@/i18n/types';

export const consent: Section<'consent'> = {
  info: 'Tko vidi tvoje treninge: ',
  optionText: 'To možeš promijeniti pod ',
};
