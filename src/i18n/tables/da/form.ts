import type { Section } from '@/i18n/types';

export const form: Section<'form'> = {};
