/*
 * Swedish texts for booking, payment checks and the waiting list.
 */
import type { booking as english } from '../en/booking';

/**
 * place_unknown and payment_unknown report an open result, not a failure, so neither may be worded
 * as a refusal. payment_late goes further and asks the member not to pay again while the check
 * continues. checked_in_place gives the place in the queue: position 3 reads "Incheckad, köplats
 * 3".
 */
export const booking: typeof english = {
  no_free_times: 'Inga lediga tider den här veckan.',
  no_bookings: 'Du har inte bokat något ännu.',
  no_gym: 'Välj ett gym för att se dess pass.',
  choose_gym: 'Välj gym',
  one_vacancy: '1 ledig plats',
  card_refused: 'Kortet kan inte användas för det här köpet.',
  cards_failed: 'Värdekorten kunde inte hämtas',
  place_unknown: 'Vi kan inte se ännu om du har en plats.',
  payment_unknown: 'Vi kan inte se ännu om betalningen gick igenom.',
  payment_checking: 'Vi kontrollerar din senaste betalning. Det kan ta en halv minut, och du kan lämna sidan.',
  payment_late:
    'Gymmet har inte bekräftat din betalning ännu. Betala inte igen: vi fortsätter att kontrollera och säger till när den har kommit fram. Kommer den inte fram kan du fråga ditt gym.',
  order_changed: 'Din beställning har ändrats. Kontrollera priset och boka igen.',
  x_uses_left: { one: '{{count}} klipp kvar', other: '{{count}} klipp kvar' },
  checked_in_place: 'Incheckad, köplats {{position}}',
};
