/*
 * Maps English weekday keys to Finnish day names, capitalised to stand alone.
 */
import type { Section } from '@/i18n/types';

export const day: Section<'day'> = {
  monday: 'Maanantai',
  tuesday: 'Tiistai',
  wednesday: 'Keskiviikko',
  thursday: 'Torstai',
  friday: 'Perjantai',
  saturday: 'Lauantai',
  sunday: 'Sunnuntai',
};
