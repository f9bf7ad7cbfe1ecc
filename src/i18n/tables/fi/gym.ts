/*
 * Provides the Finnish gym texts: news, bookings and the QR code used for entry.
 */
import type { Section } from '@/i18n/types';

/**
 * The two entry texts cover different cases: staff checking a member in by hand, and members
 * scanning at a door reader. Single line breaks keep the check-in steps on separate lines.
 */
export const gym: Section<'gym'> = {
  welcome_to: 'Tervetuloa, tämä on',
  news_title: 'Uutiset',
  no_news: 'Salisi uutiset näkyvät täällä.',
  book_button: 'Varaa',
  bookings: 'Varaukset',
  my_bookings: 'Omat varaukset',
  upcoming_bookings: 'Tulevat varaukset',
  entry_description_header: 'QR-koodisi',
  entry_description_text:
    'Henkilökuntamme voi kirjata sinut tällä koodilla sisään käsin, esimerkiksi ulkotunnilla tai personal trainerin ' +
    'tapaamisessa.',
  entry_description_checkin_header: 'Kirjaudu sisään QR-koodilla',
  entry_description_checkin_text:
    'Voit kirjautua QR-koodilla sisään ovella kaikilla saleilla, joilla on lukija.\n' +
    'Näytä koodi lukijalle ja odota, että ovi aukeaa.\n' +
    'Jäsenkorttia ei tarvitse ottaa mukaan.',
};
