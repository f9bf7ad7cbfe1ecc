/*
 * Holds the two German labels for choosing where a picture comes from.
 */
import type { Section } from '@/i18n/types';

export const imagepicker: Section<'imagepicker'> = {
  option_take_photo: 'Foto aufnehmen',
  option_select_from_library: 'Aus der Galerie wählen',
};
