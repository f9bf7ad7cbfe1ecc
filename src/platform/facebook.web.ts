/*
 * Plays the Facebook login in a browser with a dialog, whose ending decides between null,
 * "unavailable" and one fixed account.
 */
import type * as Phone from './facebook';
import { playSignInDialog } from './playedDialog.web';

const LIFETIME_MS = 60 * 24 * 60 * 60 * 1000;

export const requestFacebookAccount: typeof Phone.requestFacebookAccount = async () => {
  const ending = await playSignInDialog('Log in with Facebook', 'Facebook', 'Refuse to be tracked');
  if (ending === 'cancelled') return null;
  // The dialog's last label is a refusal to be tracked, which phones answer with "unavailable"
  // too.
  if (ending === 'failed') return 'unavailable';
  return { id: '1001', email: 'noor@example.com', token: 'sandbox-facebook-1001', expires: Date.now() + LIFETIME_MS };
};
