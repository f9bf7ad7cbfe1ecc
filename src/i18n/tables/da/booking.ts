import type { Section } from '@/i18n/types';

export const booking: Section<'booking'> = {};
