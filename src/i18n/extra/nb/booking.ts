import type { booking as english } from '../en/booking';

export const booking: typeof english = {
  no_free_times: 'Ingen ledige tider denne uken.',
  no_bookings: 'Du har ikke reservert noe ennå.',
  no_gym: 'Velg et senter for å se timene der.',
  choose_gym: 'Velg senter',
  one_vacancy: '1 ledig plass',
  payment_unknown: 'Vi kan ikke se ennå om betalingen gikk gjennom.',
};
