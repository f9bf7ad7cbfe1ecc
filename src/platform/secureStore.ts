import * as SecureStore from 'expo-secure-store';
import type { TextStore } from './keyValueStore';

// Readable behind the lock screen, where a workout's audio keeps the app running; never copied to another phone.
const options = { keychainAccessible: SecureStore.AFTER_FIRST_UNLOCK_THIS_DEVICE_ONLY };

/** The keychain on iOS, the keystore on Android. */
export const secureStore: TextStore = {
  get: (key) => SecureStore.getItemAsync(key, options),
  set: (key, value) => SecureStore.setItemAsync(key, value, options),
  remove: (key) => SecureStore.deleteItemAsync(key, options),
};
