/*
 * Tells the member that consent is missing, in words that differ between signing in and signing
 * up.
 */
import { strings } from '@/i18n/strings';
import { showMessage } from '@/store/dialogs';

export type Purpose = 'signIn' | 'signUp';

export const showConsentAlert = (purpose: Purpose): void =>
  showMessage(
    strings('start.terms.missing_title'),
    strings(purpose === 'signIn' ? 'start.terms.missing_desc_login' : 'start.terms.missing_desc'),
  );
