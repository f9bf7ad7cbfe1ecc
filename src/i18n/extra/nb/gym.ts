/*
 * Norwegian texts for opening the gym door by location.
 */
import type { gym as english } from '../en/gym';

/**
 * An inexact position is cured in the settings, an unknown one by going outdoors.
 */
export const gym: typeof english = {
  position_inexact: 'Appen trenger den nøyaktige posisjonen din for å åpne døren. Tillat det i innstillingene.',
  position_unknown: 'Posisjonen din ble ikke funnet. Gå ut i det fri, og prøv igjen.',
  no_home_gym: 'Medlemskapet ditt har ikke noe hjemmesenter ennå.',
};
