/*
 * Provides the Croatian gym texts for news, bookings and entry by QR code.
 */
import type { Section } from '@/i18n/types';

/**
 * One entry text is for staff registering a member by hand, for example at outdoor training; the
 * other is for door readers, with line breaks between the steps.
 */
export const gym: Section<'gym'> = {
  welcome_to: 'Dobro došli u',
  news_title: 'Novosti',
  no_news: 'Ovdje će se prikazivati novosti iz tvoje teretane.',
  book_button: 'Rezerviraj',
  bookings: 'Rezervacije',
  my_bookings: 'Moje rezervacije',
  upcoming_bookings: 'Nadolazeće rezervacije',
  entry_description_header: 'Tvoj QR kod',
  entry_description_text:
    'Ovim te kodom naše osoblje može ručno prijaviti, primjerice na treningu na otvorenom ili s osobnim trenerom.',
  entry_description_checkin_header: 'Prijavi se QR kodom',
  entry_description_checkin_text:
    'QR kodom možeš se prijaviti na ulazu svake teretane koja ima čitač.\n' +
    'Prinesi kod čitaču i pričekaj da se vrata otvore.\n' +
    'Člansku iskaznicu ne trebaš nositi.',
};
