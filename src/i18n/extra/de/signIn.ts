/*
 * German texts for signing in: picture prompt, ended login, form errors and sign-in routes that
 * cannot be used.
 */
import type { signIn as english } from '../en/signIn';

/**
 * The German addresses the user as "du" throughout, so new entries should do the same.
 */
export const signIn: typeof english = {
  picture_body: 'Füge ein Bild hinzu, damit deine Freunde dich erkennen.',
  ended_title: 'Du wurdest abgemeldet',
  ended_text: 'Deine Anmeldung ist abgelaufen. Bitte melde dich wieder an.',
  gender_required: 'Wähle ein Geschlecht.',
  birth_date_in_future: 'Das Geburtsdatum darf nicht in der Zukunft liegen.',
  brekko_id_not_connected: 'Deine {{name}} ID ist noch nicht verknüpft. Bitte versuche es gleich noch einmal.',
  no_facebook: 'Facebook lässt sich hier nicht nutzen, aber du kannst mit deiner E-Mail-Adresse weitermachen.',
};
