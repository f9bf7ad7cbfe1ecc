import { Linking } from 'react-native';

/** Opens the system's settings for this app, where the member allows what they once refused. False if they don't open. */
export const openAppSettings = (): Promise<boolean> =>
  Linking.openSettings().then(
    () => true,
    () => false,
  );
