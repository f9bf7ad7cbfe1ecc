/*
 * Danish labels for choosing an image source: the camera or the library.
 */
import type { Section } from '@/i18n/types';

export const imagepicker: Section<'imagepicker'> = {
  option_take_photo: 'Tag et billede med kameraet',
  option_select_from_library: 'Vælg fra biblioteket',
};
