/*
 * Norwegian texts for booking, payment checks and the waiting list.
 */
import type { booking as english } from '../en/booking';

/**
 * payment_late must keep telling the member not to pay again, because the first payment is still
 * being checked. In x_uses_left both forms read alike, since "klipp" does not change in the
 * plural, but the English shape has both keys: "1 klipp igjen", "5 klipp igjen".
 */
export const booking: typeof english = {
  no_free_times: 'Ingen ledige tider denne uken.',
  no_bookings: 'Du har ikke booket noe ennå.',
  no_gym: 'Velg et senter for å se timene der.',
  choose_gym: 'Velg senter',
  one_vacancy: '1 ledig plass',
  card_refused: 'Kortet kan ikke brukes til dette kjøpet.',
  cards_failed: 'Verdikort kunne ikke lastes inn',
  place_unknown: 'Vi kan ikke se ennå om du har fått plass.',
  payment_unknown: 'Vi kan ikke se ennå om betalingen gikk gjennom.',
  payment_checking: 'Vi sjekker den siste betalingen din. Det kan ta et halvt minutt, og du kan forlate siden.',
  payment_late:
    'Senteret har ikke bekreftet betalingen din ennå. Ikke betal på nytt: Vi fortsetter å sjekke og sier fra når den er på plass. Hvis den ikke kommer frem, kan du spørre senteret.',
  order_changed: 'Bestillingen din er endret. Sjekk prisen og book på nytt.',
  x_uses_left: { one: '{{count}} klipp igjen', other: '{{count}} klipp igjen' },
  checked_in_place: 'Sjekket inn, plass {{position}} i køen',
};
