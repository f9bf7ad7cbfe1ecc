/*
 * Finnish error text for preferences that could not be saved.
 */
import type { userData as english } from '../en/userData';

export const userData: typeof english = {
  preferences_failed: 'Tietojen tallentamisessa tapahtui virhe.',
};
