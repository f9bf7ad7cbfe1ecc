/*
 * Maps English weekday keys to Croatian day names, capitalised to stand alone.
 */
import type { Section } from '@/i18n/types';

export const day: Section<'day'> = {
  monday: 'Ponedjeljak',
  tuesday: 'Utorak',
  wednesday: 'Srijeda',
  thursday: 'Četvrtak',
  friday: 'Petak',
  saturday: 'Subota',
  sunday: 'Nedjelja',
};
