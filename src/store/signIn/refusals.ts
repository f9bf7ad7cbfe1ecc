/*
 * Turns the service's error codes into alerts for sign-in, sign-up and the forgotten password.
 * Each table maps codes to texts, and `showRefusal` looks a code up in the table that its caller
 * passes. Codes that a table lacks end in the general failure message.
 */
import { MARVO } from '@/config/editions';
import { isWL } from '@/config/isWL';
import { strings } from '@/i18n/strings';
import type { TextKey } from '@/i18n/types';
import { ReactNavigationActions } from '@/navigation/ReactNavigationActions';
import { type AlertButton, showAlert } from '@/platform/alert';
import { showFailure } from '../dialogs';

interface Refusal {
  title: TextKey;
  message: TextKey;
  /**
   * A function, so that the button texts are looked up when the alert is shown. The tuple type
   * demands at least one button; without this field the alert gets a single OK.
   */
  buttons?: () => [AlertButton, ...AlertButton[]];
}

/** What to tell the member, by the service's error code. */
export type Refusals = Partial<Record<number, Refusal>>;

const start = (message: TextKey): Refusal => ({ title: 'start.errors.title', message });
const studio = (message: TextKey): Refusal => ({ title: 'vdl.errors.title', message });
const ok = (): AlertButton => ({ text: strings('ok') });
const cancel = (): AlertButton => ({ text: strings('cancel'), style: 'cancel' });

const openLogin = () => (isWL(MARVO) ? ReactNavigationActions.marvoLanding() : ReactNavigationActions.login());

const alreadyRegistered: Refusal = {
  ...start('start.errors.5007'),
  buttons: () => [ok(), { text: strings('start.log_in_title'), onPress: openLogin }],
};

/**
 * Codes 2226 and 5010 share one text.
 */
export const authCodeRefusals: Refusals = {
  5001: start('start.errors.5001'),
  5002: start('start.errors.5002'),
  2226: studio('vdl.errors.5010'),
  5010: studio('vdl.errors.5010'),
  5011: studio('vdl.errors.5011'),
  5021: studio('vdl.errors.5021'),
  5022: studio('vdl.errors.5022'),
  5049: { title: 'errors.title', message: 'errors.5049', buttons: () => [cancel()] },
};

/**
 * Adds 5012, whose alert leads to the sign-up, to the shared codes. An entry here would win over a
 * spread one of the same code.
 */
export const passwordRefusals: Refusals = {
  ...authCodeRefusals,
  5012: {
    ...studio('vdl.errors.5012'),
    buttons: () => [{ text: strings('vdl.sign_up_button'), onPress: () => ReactNavigationActions.signup() }, cancel()],
  },
};

export const socialRefusals: Refusals = { 5008: start('start.errors.5008') };
/**
 * Both codes show the text of 5007 and offer the way to the login.
 */
export const registerRefusals: Refusals = { 5003: alreadyRegistered, 5007: alreadyRegistered };
export const signupCodeRefusals: Refusals = { 2044: start('start.errors.2044'), 2045: start('start.errors.2045') };
export const forgotPasswordRefusals: Refusals = { 12: start('start.errors.12') };

export function showRefusal(code: number | undefined, refusals: Refusals): void {
  const refusal = code === undefined ? undefined : refusals[code];
  if (refusal) showAlert(strings(refusal.title), strings(refusal.message), refusal.buttons?.() ?? [ok()]);
  else showFailure();
}
