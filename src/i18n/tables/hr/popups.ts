/*
 * Croatian labels for taking a photo or choosing one from the gallery.
 */
import type { Section } from '@/i18n/types';

export const imagepicker: Section<'imagepicker'> = {
  option_take_photo: 'Snimi fotografiju',
  option_select_from_library: 'Odaberi iz galerije',
};
