import type { gym as english } from '../en/gym';

export const gym: typeof english = {
  position_inexact: 'Døren åpnes bare med den nøyaktige posisjonen din. Tillat den i innstillingene.',
  position_unknown: 'Posisjonen din ble ikke funnet. Gå ut i det fri, og prøv igjen.',
  no_home_gym: 'Medlemskapet ditt har ikke noe hjemmesenter ennå.',
};
