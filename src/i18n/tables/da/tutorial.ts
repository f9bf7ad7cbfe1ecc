import type { Section } from '@/i18n/types';

export const tutorial: Section<'tutorial'> = {};
