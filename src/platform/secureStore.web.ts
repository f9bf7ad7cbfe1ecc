import type { TextStore } from './keyValueStore';

const slot = (key: string) => `secure:${key}`;

/** A browser has no keychain. This one only keeps the sandbox's tokens apart from the saved store. */
export const secureStore: TextStore = {
  get: async (key) => localStorage.getItem(slot(key)),
  set: async (key, value) => localStorage.setItem(slot(key), value),
  remove: async (key) => localStorage.removeItem(slot(key)),
};
