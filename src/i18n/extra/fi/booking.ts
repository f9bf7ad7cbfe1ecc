/*
 * Finnish texts for booking and payment. They separate a payment being checked, one not yet
 * confirmed by the gym, and one whose result is unknown.
 */
import type { booking as english } from '../en/booking';

/**
 * Finnish puts the noun in the partitive after numbers other than one: 1 gives "1 kerta jäljellä",
 * 4 gives "4 kertaa jäljellä". payment_late must keep asking the user not to pay again.
 */
export const booking: typeof english = {
  no_free_times: 'Tällä viikolla ei ole vapaita aikoja.',
  no_bookings: 'Sinulla ei ole vielä varauksia.',
  no_gym: 'Valitse sali, niin näet sen tunnit.',
  choose_gym: 'Valitse sali',
  one_vacancy: '1 vapaana',
  card_refused: 'Korttia ei voi käyttää tähän ostokseen.',
  cards_failed: 'Arvokorttejasi ei voitu hakea',
  place_unknown: 'Emme näe vielä, onko sinulla paikka.',
  payment_unknown: 'Emme näe vielä, onnistuiko maksu.',
  payment_checking: 'Viimeisintä maksuasi tarkistetaan. Se voi kestää puoli minuuttia, ja voit poistua sivulta.',
  payment_late:
    'Sali ei ole vielä vahvistanut maksuasi. Älä maksa uudelleen: jatkamme tarkistamista ja kerromme, kun maksu on perillä. Jos sitä ei näy, kysy saliltasi.',
  order_changed: 'Tilauksesi on muuttunut. Tarkista hinta ja varaa uudelleen.',
  x_uses_left: { one: '{{count}} kerta jäljellä', other: '{{count}} kertaa jäljellä' },
  checked_in_place: 'Kirjautunut sisään, jonopaikka {{position}}',
};
