/*
 * Danish texts for signing in: picture prompt, ended login and form errors.
 */
import type { signIn as english } from '../en/signIn';

/**
 * The type demands the same keys as English, but not the same placeholders: {{name}} must stay
 * spelled as it is.
 */
export const signIn: typeof english = {
  picture_body: 'Tilføj et billede, så dine venner kan genkende dig.',
  ended_title: 'Du er blevet logget ud',
  ended_text: 'Dit login er udløbet. Log ind igen.',
  gender_required: 'Vælg et køn.',
  birth_date_in_future: 'Fødselsdatoen kan ikke ligge i fremtiden.',
  brekko_id_not_connected: 'Dit {{name}} ID er ikke forbundet endnu. Prøv igen om lidt.',
  no_facebook: 'Facebook kan ikke bruges her, men du kan fortsætte med din e-mail.',
};
