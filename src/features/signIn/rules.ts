/*
 * Holds the field rules that the sign-in and sign-up forms share, each tied to the key of its
 * error text.
 */
import { emailAddress, ifGiven, minLength, required } from '@/ui/form/rules';

export type Credentials = { email: string; password: string };
export type NewCredentials = Credentials & { passwordConfirm: string };

export const emailRequired = required('start.fields.email_required');
export const passwordRequired = required('start.fields.password_required');

export const credentialRules = {
  email: [emailAddress('start.fields.email_invalid', { trim: true }), emailRequired],
  password: [passwordRequired, minLength(5, 'start.fields.password_length')],
};

/**
 * The confirmation is compared with the password of the same form, so 'abcde' against 'abcdf'
 * gives the match error.
 */
export const newCredentialRules = {
  ...credentialRules,
  passwordConfirm: [ifGiven<Credentials>((text, { password }) => text === password, 'start.fields.password_match')],
};
