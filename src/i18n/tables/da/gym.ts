/*
 * Danish texts for the member's gym: news, bookings and checking in with a QR code.
 */
import type { Section } from '@/i18n/types';

/**
 * The two entry descriptions differ: in one the staff scan the code, in the other the member holds
 * it to a reader at the door. The single line breaks keep the steps apart.
 */
export const gym: Section<'gym'> = {
  welcome_to: 'Velkommen til',
  news_title: 'Nyheder',
  no_news: 'Nyheder fra dit center vises her.',
  book_button: 'Book',
  bookings: 'Bookinger',
  my_bookings: 'Mine bookinger',
  upcoming_bookings: 'Kommende bookinger',
  entry_description_header: 'Din QR-kode',
  entry_description_text:
    'Med koden kan personalet tjekke dig ind manuelt, for eksempel på et udendørs hold eller hos en personlig træner.',
  entry_description_checkin_header: 'Tjek ind med din QR-kode',
  entry_description_checkin_text:
    'Du kan tjekke ind ved døren med din QR-kode i alle centre, der har en læser.\n' +
    'Hold koden op foran læseren, og vent på, at døren åbner.\n' +
    'Du behøver ikke at have dit medlemskort med.',
};
