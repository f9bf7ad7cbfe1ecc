/*
 * Croatian texts for signing in, an ended session and profile input errors.
 */
import type { signIn as english } from '../en/signIn';

/**
 * The keys stand in a different order from the Finnish table, which has no effect, as texts are
 * found by key.
 */
export const signIn: typeof english = {
  ended_title: 'Odjava',
  picture_body: 'Dodaj sliku da te prijatelji prepoznaju.',
  ended_text: 'Tvoja je prijava istekla. Prijavi se ponovno.',
  gender_required: 'Odaberi spol.',
  birth_date_in_future: 'Datum rođenja ne može biti u budućnosti.',
  brekko_id_not_connected: 'Tvoj {{name}} ID još nije povezan. Pokušaj ponovno za koji trenutak.',
  no_facebook: 'Facebook se ovdje ne može koristiti, ali možeš nastaviti putem e-pošte.',
};
