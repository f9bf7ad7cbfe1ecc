/*
 * Supplies the German texts for signing in, registering, resetting a password and accepting the
 * terms, with a short consent text as a second section. Inside start, the field texts, error
 * messages and terms are grouped in nested objects. Several buttons have a second text ending in
 * _loading for the time the action is running.
 */
import type { Section } from '@/i18n/types';

/**
 * The numeric keys under errors become strings at run time, so errors[5001] and errors['5001']
 * both give 'Falsches Passwort.', and a code without an entry gives undefined. The 5 characters in
 * password_length are wording only and enforce nothing, so the text has to follow the actual
 * check. part_1 ends in a space so that, joined with part_2, it reads 'Ich akzeptiere die
 * Nutzungsbedingungen'.
 */
export const start: Section<'start'> = {
  login_with_facebook: 'Mit Facebook anmelden',
  signup_with_facebook: 'Mit Facebook registrieren',
  or_login_with_email: 'oder mit E-Mail anmelden',
  or_signup_with_email: 'oder mit E-Mail registrieren',
  log_in_title: 'Anmelden',
  log_in_button: 'Anmelden',
  log_in_button_loading: 'Anmeldung läuft...',
  sign_up_button: 'Registrieren',
  sign_up_button_loading: 'Registrierung läuft...',
  already_have_account_question: 'Du hast schon ein Konto?',
  skip_button: 'Später',
  forgot_password_button: 'Passwort vergessen?',
  forgot_password_title: 'Passwort zurücksetzen',
  reset_password_info: 'Wir haben dir eine E-Mail geschickt, mit der du ein neues Passwort wählen kannst.',
  send_button: 'Senden',
  send_button_loading: 'Wird gesendet...',
  signup_code_title: 'Registrierungscode',
  sign_up_code_info: 'Gib den Registrierungscode ein, um fortzufahren',
  fields: {
    email_placeholder: 'E-Mail',
    password_placeholder: 'Passwort',
    confirm_password_placeholder: 'Passwort bestätigen',
    code_placeholder: 'Code',
    zipcode_placeholder: 'PLZ',
    personal_number_placeholder: 'JJMMTT-XXXX',
    email_required: 'Die E-Mail-Adresse fehlt.',
    email_invalid: 'Gib eine gültige E-Mail-Adresse ein.',
    password_required: 'Das Passwort fehlt.',
    password_length: 'Das Passwort muss mindestens 5 Zeichen haben.',
    password_match: 'Die Passwörter müssen übereinstimmen.',
    code_required: 'Der Code fehlt.',
    zipcode_required: 'Pflichtfeld',
    number_validation: 'Nur Zahlen',
  },
  errors: {
    title: 'Hoppla!',
    12: 'Falsche E-Mail-Adresse.',
    2044: 'Ungültiger Code.',
    2045: 'Der Code wurde bereits verwendet.',
    5001: 'Falsches Passwort.',
    5002: 'E-Mail-Adresse oder Benutzername ist falsch.',
    5007: 'Diese E-Mail-Adresse ist bereits registriert. Melde dich damit an oder registriere eine andere Adresse.',
    5008:
      'Mit deinem Konto ist kein Pelno-Benutzer verknüpft. Melde dich mit deiner E-Mail-Adresse an oder registriere ' +
      'dich.',
  },
  terms: {
    missing_title: 'Nutzungsbedingungen akzeptieren',
    missing_desc: 'Um dich zu registrieren, musst du die Nutzungsbedingungen akzeptieren.',
    missing_desc_login: 'Um dich anzumelden, musst du die Nutzungsbedingungen akzeptieren.',
    missing_desc_booking: 'Um zu buchen, musst du die Nutzungsbedingungen akzeptieren.',
    part_1: 'Ich akzeptiere die ',
    part_2: 'Nutzungsbedingungen',
    pelno_account_info: 'Dieses Konto gilt für alle Dienste auf der gemeinsamen Plattform von Pelno',
  },
};

/**
 * The trailing space separates this text from whatever is placed after it.
 */
export const consent: Section<'consent'> = {
  optionText: 'Ändern kannst du das unter ',
};
