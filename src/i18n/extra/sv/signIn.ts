import type { signIn as english } from '../en/signIn';

export const signIn: typeof english = {
  gender_required: 'Välj ett kön.',
  birth_date_in_future: 'Födelsedatumet kan inte ligga i framtiden.',
  brekko_id_not_connected: 'Ditt Brekko ID är inte kopplat ännu. Försök igen om en stund.',
};
