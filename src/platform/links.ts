import { Linking } from 'react-native';
import { isSafeLink, isWebAddress } from '@/lib/addresses';

const succeeds = (work: Promise<unknown>) =>
  work.then(
    () => true,
    () => false,
  );

/** Hands an address to the system, and tells whether it opened. Another app's scheme must be named in `appSchemes`. */
export const openLink = async (address: string, appSchemes?: readonly string[]): Promise<boolean> =>
  isSafeLink(address, appSchemes) && succeeds(Linking.openURL(address));

/** Opens a web page in the browser sheet, above the app. */
export const openInAppBrowser = async (address: string): Promise<boolean> =>
  isWebAddress(address) && succeeds(import('expo-web-browser').then((browser) => browser.openBrowserAsync(address)));
