/*
 * Norwegian labels for using the camera or choosing from the library.
 */
import type { Section } from '@/i18n/types';

export const imagepicker: Section<'imagepicker'> = {
  option_take_photo: 'Ta bilde med kameraet',
  option_select_from_library: 'Velg fra biblioteket',
};
