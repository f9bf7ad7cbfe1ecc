/*
 * Has no Danish texts of its own for logging an activity.
 */
import type { Section } from '@/i18n/types';

export const log_activity: Section<'log_activity'> = {};
