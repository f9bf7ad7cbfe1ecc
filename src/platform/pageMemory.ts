import { useEffect, useState } from 'react';
import { Platform, type TurboModule, TurboModuleRegistry } from 'react-native';
import { keyValueStore } from './keyValueStore';

const KEY = 'webPagesKeepNothing';

interface Networking extends TurboModule {
  clearCookies(callback: () => void): void;
}

/**
 * Removes the cookies of web pages. iOS has no way to do that from here: there, pages keep nothing from now on, and no
 * longer read what they had kept.
 */
export async function forgetPages(): Promise<void> {
  if (Platform.OS === 'ios') return keyValueStore.set(KEY, 'true');
  // On Android the app's own requests and its web pages share their cookies.
  const networking = TurboModuleRegistry.getEnforcing<Networking>('Networking');
  return new Promise((resolve) => networking.clearCookies(resolve));
}

/** Whether web pages keep nothing, or undefined until that is known. */
export function usePagesKeepNothing(): boolean | undefined {
  const [keepNothing, setKeepNothing] = useState(Platform.OS === 'ios' ? undefined : false);
  useEffect(() => {
    if (Platform.OS !== 'ios') return;
    keyValueStore.get(KEY).then(
      (flag) => setKeepNothing(flag === 'true'),
      () => setKeepNothing(true),
    );
  }, []);
  return keepNothing;
}
