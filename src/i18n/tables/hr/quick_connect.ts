import type { Section } from '@/i18n/types';

export const quick_connect: Section<'quick_connect'> = {};
