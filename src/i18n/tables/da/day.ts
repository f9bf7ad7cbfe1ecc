/*
 * Has no Danish texts of its own for the day section.
 */
import type { Section } from '@/i18n/types';

export const day: Section<'day'> = {};
