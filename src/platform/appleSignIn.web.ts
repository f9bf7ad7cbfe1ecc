/*
 * Plays Apple's sign-in as a dialog; any end but 'done' gives null.
 */
import type * as Phone from './appleSignIn';
import { playSignInDialog } from './playedDialog.web';

export const requestAppleIdentity: typeof Phone.requestAppleIdentity = async (scopes) => {
  if ((await playSignInDialog('Sign in with Apple', 'Apple')) !== 'done') return null;
  // Unlike Apple, this gives the name at every sign-in that asks for it.
  const name = scopes.includes('fullName') ? { givenName: 'Robin', familyName: 'Holm' } : {};
  return { token: 'sandbox-apple-identity', ...name };
};
