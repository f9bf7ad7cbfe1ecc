/*
 * Finnish texts for signing in, an ended session and profile input errors.
 */
import type { signIn as english } from '../en/signIn';

/**
 * In brekko_id_not_connected the case ending hangs on "ID:täsi", so the inserted name needs no
 * Finnish inflection.
 */
export const signIn: typeof english = {
  picture_body: 'Lisää kuva, jotta kaverisi tunnistavat sinut.',
  ended_title: 'Sinut on kirjattu ulos',
  ended_text: 'Kirjautumisesi on vanhentunut. Kirjaudu uudelleen.',
  gender_required: 'Valitse sukupuoli.',
  birth_date_in_future: 'Syntymäaika ei voi olla tulevaisuudessa.',
  brekko_id_not_connected: '{{name}} ID:täsi ei ole vielä yhdistetty. Yritä hetken kuluttua uudelleen.',
  no_facebook: 'Facebookia ei voi käyttää tässä, mutta voit jatkaa sähköpostiosoitteellasi.',
};
