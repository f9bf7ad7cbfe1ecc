/*
 * Maps numeric key 14 to a Finnish "item not found" message.
 */
import type { Section } from '@/i18n/types';

export const errors: Section<'errors'> = {
  14: 'Kohdetta ei löytynyt',
};
