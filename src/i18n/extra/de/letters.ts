/*
 * German notice that a text was also changed on another phone.
 */
import type { letters as english } from '../en/letters';

/**
 * The wording relies on both versions being visible.
 */
export const letters: typeof english = {
  changed_title: 'Auf einem anderen Handy geändert',
  changed_text:
    'Die andere Fassung steht jetzt unter deiner. Behalte von beiden, was du möchtest, und speichere noch einmal.',
};
