/**
 * Holds the English calendar headings for missed, planned and performed entries and for notes.
 */
export const calendar_sections = {
  missed: 'Missed',
  planned: 'Planned',
  performed: 'Performed',
  notations: 'Notes',
};
