import type { Section } from '@/i18n/types';

export const weekdays: Section<'weekdays'> = {};
