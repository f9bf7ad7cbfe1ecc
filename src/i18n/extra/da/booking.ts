/*
 * Danish texts for booking, value cards and payment. The type is taken from the English table, so
 * a missing or misspelt key fails the type check.
 */
import type { booking as english } from '../en/booking';

/**
 * `{{count}}` and `{{position}}` are parameters and keep their English names. "Klip" is the same
 * in singular and plural, yet both forms are given to match the English record.
 */
export const booking: typeof english = {
  no_free_times: 'Ingen ledige tider i denne uge.',
  no_bookings: 'Du har ikke booket noget endnu.',
  no_gym: 'Vælg et center for at se dets hold.',
  choose_gym: 'Vælg center',
  one_vacancy: '1 ledig plads',
  card_refused: 'Kortet kan ikke bruges til dette køb.',
  cards_failed: 'Værdikort kunne ikke indlæses',
  place_unknown: 'Vi kan ikke se endnu, om du har en plads.',
  payment_unknown: 'Vi kan ikke se endnu, om betalingen gik igennem.',
  payment_checking: 'Vi tjekker din seneste betaling. Det kan tage et halvt minut, og du kan godt forlade siden.',
  payment_late:
    'Centret har ikke bekræftet din betaling endnu. Betal ikke igen: Vi bliver ved med at tjekke og giver besked, når den er på plads. Dukker den ikke op, så spørg dit center.',
  order_changed: 'Din ordre er ændret. Tjek prisen, og book igen.',
  x_uses_left: { one: '{{count}} klip tilbage', other: '{{count}} klip tilbage' },
  checked_in_place: 'Tjekket ind, plads {{position}} i køen',
};
