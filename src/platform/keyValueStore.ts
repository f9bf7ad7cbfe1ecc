import AsyncStorage from '@react-native-async-storage/async-storage';

export interface TextStore<Key extends string = string> {
  get(key: Key): Promise<string | null>;
  set(key: Key, value: string): Promise<void>;
  remove(key: Key): Promise<void>;
}

/** Ordinary storage, readable in a backup. Secrets go to `secureStore`, and what tells of a member to `memberTexts`. */
export const keyValueStore: TextStore & { keys(): Promise<readonly string[]> } = {
  get: (key) => AsyncStorage.getItem(key),
  set: (key, value) => AsyncStorage.setItem(key, value),
  remove: (key) => AsyncStorage.removeItem(key),
  keys: () => AsyncStorage.getAllKeys(),
};
