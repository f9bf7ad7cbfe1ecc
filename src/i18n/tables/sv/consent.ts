/*
 * Holds two Swedish sentence openings about who sees a member's workouts.
 */
import type { Section } from '@/i18n/types';

/**
 * Both texts end in a space on purpose: they break off mid-sentence, and trimming them would glue
 * the next word on.
 */
export const consent: Section<'consent'> = {
  info: 'Dina pass visas för ',
  optionText: 'Du kan ändra det under ',
};
