/*
 * Norwegian texts for signing in, an ended session and profile input errors.
 */
import type { signIn as english } from '../en/signIn';

/**
 * no_facebook names the e-mail address as the way on, so it fits where that choice is offered.
 */
export const signIn: typeof english = {
  picture_body: 'Legg til et bilde, så vennene dine kjenner deg igjen.',
  ended_title: 'Du er logget ut',
  ended_text: 'Innloggingen din er utløpt. Logg inn på nytt.',
  gender_required: 'Velg et kjønn.',
  birth_date_in_future: 'Fødselsdatoen kan ikke være i fremtiden.',
  brekko_id_not_connected: '{{name}} ID-en din er ikke koblet til ennå. Prøv igjen om litt.',
  no_facebook: 'Facebook kan ikke brukes her, men du kan fortsette med e-postadressen din.',
};
