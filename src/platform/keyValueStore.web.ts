/*
 * Keeps the texts in localStorage. Being async, each method turns a throw, as when storage is
 * full, into a rejection.
 */
import type * as Phone from './keyValueStore';

export const keyValueStore: typeof Phone.keyValueStore = {
  get: async (key) => localStorage.getItem(key),
  set: async (key, value) => localStorage.setItem(key, value),
  remove: async (key) => localStorage.removeItem(key),
  keys: async () => Object.keys(localStorage),
};
