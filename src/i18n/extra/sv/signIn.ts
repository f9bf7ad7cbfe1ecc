/*
 * Words profile details, ended sessions and login problems in Swedish, for the time around signing
 * in.
 */
import type { signIn as english } from '../en/signIn';

/**
 * The {{name}} before "ID" comes from the caller, so this text fits any brand; its spelling must
 * match the parameter, or lookup writes a missing mark instead.
 */
export const signIn: typeof english = {
  picture_body: 'Lägg till en bild så att dina vänner känner igen dig.',
  ended_title: 'Du har loggats ut',
  ended_text: 'Din inloggning har gått ut. Logga in igen.',
  gender_required: 'Välj ett kön.',
  birth_date_in_future: 'Födelsedatumet kan inte ligga i framtiden.',
  brekko_id_not_connected: 'Ditt {{name}} ID är inte kopplat ännu. Försök igen om en stund.',
  no_facebook: 'Facebook kan inte användas här, men du kan fortsätta med din e-postadress.',
};
