/*
 * Exports a Finnish chat section that holds no texts.
 */
import type { Section } from '@/i18n/types';

export const chat: Section<'chat'> = {};
