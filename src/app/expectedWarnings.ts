import { LogBox } from 'react-native';

/** What the libraries warn of in development, and this app does by design. */
export const expectedWarnings = [
  // Popups answer through callbacks in their parameters. The navigation state is never saved.
  'Non-serializable values were found in the navigation state',
  // Some tabs carry the name of their first screen; the innermost takes a navigation.
  'Found screens with the same name nested inside one another',
  // The number pads of iOS have no return key, and this is the only built-in bar to put "Done" on.
  'InputAccessoryView is deprecated',
];

export const muteExpectedWarnings = (): void => LogBox.ignoreLogs(expectedWarnings);
