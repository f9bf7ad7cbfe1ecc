/*
 * Danish title for the user's own collection of templates.
 */
import type { Section } from '@/i18n/types';

export const usertemplates: Section<'usertemplates'> = {
  title: 'Mine skabeloner',
};
