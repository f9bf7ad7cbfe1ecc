/*
 * Takes the member's languages from the browser, and tells it the language of the page.
 */
import type * as Phone from './locale';

/**
 * Copied, because the browser's own list is frozen and callers are promised a plain array.
 */
export const preferredLocales: typeof Phone.preferredLocales = () => [...navigator.languages];

export const setPageLanguage: typeof Phone.setPageLanguage = (language) => {
  document.documentElement.lang = language;
};

export const onLocaleChange: typeof Phone.onLocaleChange = (listener) => {
  window.addEventListener('languagechange', listener);
  return () => window.removeEventListener('languagechange', listener);
};
