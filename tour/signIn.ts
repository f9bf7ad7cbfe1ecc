/*
 * Puts the app in the sign-in state a row asks for, starting from a logout so that no earlier
 * member carries over.
 */
import { loginLater, logout, startOnboarding } from '@/store/signIn/actions';
import { login } from '@/store/signIn/signIn';
import type { TourStore, Visitor } from './types';

const PASSWORD = 'demo-password';

/** Only Marvo's sign-in asks for one. */
const association = { id: 1, value: 1, title: 'Marvo Björkvik', type: 'pelno' };

export async function signInAs(who: Visitor, { dispatch }: TourStore): Promise<void> {
  await dispatch(logout());
  if (who === 'signedOut') return;
  if (who === 'loginLater') return void dispatch(loginLater());

  const email = who === 'demo' ? 'demo@example.com' : 'new@example.com';
  // A falsy login result becomes an error, so onboarding starts only after a successful sign-in.
  if (!(await dispatch(login(email, PASSWORD, association)))) throw new Error(`${email} could not sign in.`);
  if (who === 'onboarding') dispatch(startOnboarding());
}
