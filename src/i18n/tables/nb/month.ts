import type { Section } from '@/i18n/types';

export const month: Section<'month'> = {};
