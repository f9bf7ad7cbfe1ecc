/*
 * Finnish choices for picking an image: camera or gallery.
 */
import type { Section } from '@/i18n/types';

export const imagepicker: Section<'imagepicker'> = {
  option_take_photo: 'Ota kuva kameralla',
  option_select_from_library: 'Valitse galleriasta',
};
