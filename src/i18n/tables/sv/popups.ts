/*
 * Holds the two Swedish choices for picking an image, camera or library.
 */
import type { Section } from '@/i18n/types';

export const imagepicker: Section<'imagepicker'> = {
  option_take_photo: 'Ta en bild med kameran',
  option_select_from_library: 'Välj från biblioteket',
};
