import type { userData as english } from '../en/user';

export const userData: typeof english = {
  nameless: 'Jäsen',
  preferences_failed: 'Tietojen tallentamisessa tapahtui virhe.',
};
