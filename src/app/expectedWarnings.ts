/** What React Navigation warns of in development, and this app does by design. */
export const expectedWarnings = [
  // Popups answer through callbacks in their parameters. The navigation state is never saved.
  'Non-serializable values were found in the navigation state',
  // Some tabs carry the name of their first screen; the innermost takes a navigation.
  'Found screens with the same name nested inside one another',
];
