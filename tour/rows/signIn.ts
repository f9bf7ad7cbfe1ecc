/*
 * Lists the rows for the start, login, signup and forgotten password screens, across editions and
 * for Marvo's own routes. Apart from the last, the rows run as a signed-out visitor and differ in
 * edition, route and the association passed as params. The last row has no `who`: its component
 * function logs in by itself.
 */
import type { TourRow, TourStore } from '../types';

/**
 * Named after the row property so that the rows can use the shorthand `who`.
 */
const who = 'signedOut';
/**
 * The association comes as an object with the same fields that the sign-in helper passes to login.
 * The next constant differs from it in id, title and type; the type is what sets 'pelno' apart
 * from 'brp'.
 */
const ownAccounts = { association: { id: 1, value: 1, title: 'Marvo Björkvik', type: 'pelno' } };
const bookingSystem = { association: { id: 2, value: 2, title: 'Marvo Granholm', type: 'brp' } };
/**
 * Carries an id alone, so a screen opened with it gets no title or type from the params.
 */
const digital = { association: { id: 200 } };
/**
 * Includes `who`, so a row that spreads this is signed out without saying so itself. `as const`
 * keeps both values as literal types.
 */
const marvo = { edition: 'marvo', who } as const;

/** Only the two demo accounts have a Brekko ID from the start. */
async function asUnlinkedMember({ dispatch }: TourStore) {
  const { login } = await import('@/store/signIn/signIn');
  // Logs in without the third argument, the association, that the shared sign-in passes. The await
  // keeps the component from being handed over before the login has settled.
  await dispatch(login('maja@example.com', 'demo-password'));
  // The component renders nothing, so the text this row looks for has to come from something drawn
  // outside it.
  return () => null;
}

export const signIn: TourRow[] = [
  { name: 'start', edition: 'pelno', who, route: 'start', shows: 'Sign Up' },
  { name: 'start-zenvik', edition: 'zenvik', who, route: 'start', shows: 'Sign Up' },
  { name: 'start-fendra', edition: 'fendra', who, route: 'start', shows: 'Log In' },
  { name: 'start-brekko', edition: 'brekko', who, route: 'start', shows: 'Log In / Sign Up' },
  { name: 'login', edition: 'pelno', who, route: 'login', shows: 'Log in with Facebook' },
  { name: 'login-fendra', edition: 'fendra', who, route: 'login', shows: 'Forgot password?' },
  { name: 'login-telmark', edition: 'telmark', who, route: 'login', shows: 'Forgot password?' },
  { name: 'login-ostavo', edition: 'ostavo', who, route: 'login', shows: 'Forgot password?' },
  { name: 'login-quillon', edition: 'quillon', who, route: 'login', shows: 'Forgot password?' },
  { name: 'login-brekko', edition: 'brekko', who, route: 'login', shows: 'Log In' },
  { name: 'signup', edition: 'pelno', who, route: 'signup', shows: 'Sign up with Facebook' },
  { name: 'signup-sorvik', edition: 'sorvik', who, route: 'signup', shows: 'Powered by' },
  { name: 'signup-kovanta', edition: 'kovanta', who, route: 'signup', shows: 'Sign up with Facebook' },
  { name: 'signup-code', edition: 'pelno', who, route: 'signupCode', params: ownAccounts, shows: 'Signup code' },
  { name: 'forgot-password', edition: 'pelno', who, route: 'forgotPassword', shows: 'Reset Password' },
  { name: 'forgot-password-fendra', edition: 'fendra', who, route: 'forgotPassword', shows: 'Reset Password' },
  { name: 'marvo-landing', ...marvo, route: 'marvoLanding', shows: 'Member at Marvo' },
  { name: 'marvo-associations', ...marvo, route: 'startSceneMarvo', shows: 'Marvo Björkvik' },
  { name: 'marvo-login', ...marvo, route: 'loginMarvo', params: ownAccounts, shows: 'New user?' },
  { name: 'marvo-login-booking', ...marvo, route: 'loginMarvo', params: bookingSystem, shows: 'Marvo Granholm' },
  { name: 'marvo-login-digital', ...marvo, route: 'loginMarvo', params: digital, shows: 'New user?' },
  { name: 'marvo-member-code', ...marvo, route: 'signupCodeMarvo', params: ownAccounts, shows: 'Signup code' },
  { name: 'marvo-signup', ...marvo, route: 'signupMarvo', params: { association: 1 }, shows: 'Sign Up' },
  { name: 'marvo-signup-digital', ...marvo, route: 'signupDigitalMarvo', shows: 'Already have an account?' },
  { name: 'marvo-forgot-password', ...marvo, route: 'forgotPasswordMarvo', params: digital, shows: 'Reset Password' },
  { name: 'brekko-id-prompt', edition: 'brekko', component: asUnlinkedMember, shows: 'Contact us' },
];
