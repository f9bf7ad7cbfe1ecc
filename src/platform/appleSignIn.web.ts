import { showAlert } from './alert';
import type * as Phone from './appleSignIn';

export const requestAppleIdentity: typeof Phone.requestAppleIdentity = (scopes) =>
  new Promise((resolve) => {
    const name = scopes.includes('fullName') ? { givenName: 'Robin', familyName: 'Holm' } : {};
    showAlert('Sign in with Apple', 'On a phone, Apple asks here. Choose how it ends.', [
      { text: 'Cancel', style: 'cancel', onPress: () => resolve(null) },
      { text: 'Fail', onPress: () => resolve(null) },
      { text: 'Continue', onPress: () => resolve({ token: 'sandbox-apple-identity', ...name }) },
    ]);
  });
