/**
 * Empty English calendar table under this path, without required keys.
 */
export const trainingCalendar = {};
