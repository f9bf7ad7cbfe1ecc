/**
 * Holds the English title for a user's own templates.
 */
export const usertemplates = {
  title: 'My templates',
};
