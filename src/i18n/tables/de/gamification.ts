/*
 * Provides the German gamification section as an object with no entries.
 */
import type { Section } from '@/i18n/types';

export const gamification: Section<'gamification'> = {};
