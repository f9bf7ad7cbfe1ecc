import type { Section } from '@/i18n/types';

export const homeConnections: Section<'home'>['connections'] = {};
