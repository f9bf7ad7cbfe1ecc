/*
 * German weekday names in the singular, looked up by the lowercase English day name.
 */
import type { Section } from '@/i18n/types';

export const day: Section<'day'> = {
  monday: 'Montag',
  tuesday: 'Dienstag',
  wednesday: 'Mittwoch',
  thursday: 'Donnerstag',
  friday: 'Freitag',
  saturday: 'Samstag',
  sunday: 'Sonntag',
};
