/*
 * Danish calendar table under this path, empty like its English model.
 */
import type { trainingCalendar as english } from '../en/trainingCalendar';

export const trainingCalendar: typeof english = {};
