import { getLocales } from 'expo-localization';
import { AppState } from 'react-native';

/** The member's language tags ("sv-SE"), the most preferred first. */
export const preferredLocales = (): string[] => getLocales().map((locale) => locale.languageTag);

/** A browser's screen readers and spelling go by the page's language; a phone's by the system's. */
export const setPageLanguage = (_language: string): void => {};

/** The language is changed in the system's settings, so a change shows when the app comes back from there. */
export function onLocaleChange(listener: () => void): () => void {
  let known = preferredLocales().join();
  const subscription = AppState.addEventListener('change', () => {
    const current = preferredLocales().join();
    if (current === known) return;
    known = current;
    listener();
  });
  return () => subscription.remove();
}
