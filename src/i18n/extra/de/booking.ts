/*
 * German texts for booking a class and paying for it. The payment texts keep apart a payment being
 * checked, one the gym has not confirmed, and one whose outcome is unknown.
 */
import type { booking as english } from '../en/booking';

/**
 * payment_late must keep its request not to pay again, since the first payment may still arrive.
 * In x_uses_left a count of 1 reads "1 Einheit übrig" and 4 reads "4 Einheiten übrig".
 */
export const booking: typeof english = {
  no_free_times: 'In dieser Woche ist nichts frei.',
  no_bookings: 'Du hast noch nichts gebucht.',
  no_gym: 'Wähle ein Studio, um seine Kurse zu sehen.',
  choose_gym: 'Studio wählen',
  one_vacancy: '1 frei',
  card_refused: 'Die Karte kann für diesen Kauf nicht verwendet werden.',
  cards_failed: 'Wertkarten konnten nicht abgerufen werden',
  place_unknown: 'Wir können noch nicht sehen, ob du einen Platz hast.',
  payment_unknown: 'Wir können noch nicht sehen, ob die Zahlung geklappt hat.',
  payment_checking:
    'Deine letzte Zahlung wird geprüft. Das kann eine halbe Minute dauern, und du kannst die Seite verlassen.',
  payment_late:
    'Das Studio hat deine Zahlung noch nicht bestätigt. Bitte zahle nicht noch einmal: Wir prüfen weiter und melden uns, sobald sie da ist. Kommt sie nicht an, frag in deinem Studio nach.',
  order_changed: 'Deine Bestellung hat sich geändert. Bitte prüfe den Preis und buche noch einmal.',
  x_uses_left: { one: '{{count}} Einheit übrig', other: '{{count}} Einheiten übrig' },
  checked_in_place: 'Eingecheckt, Wartelistenplatz {{position}}',
};
