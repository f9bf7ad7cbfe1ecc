import type { Section } from '@/i18n/types';

export const gym: Section<'gym'> = {
  welcome_to: 'Velkommen til',
  news_title: 'Nyheder',
  no_news: 'Nyheder fra dit center vises her.',
  book_button: 'Book',
  bookings: 'Bookinger',
  my_bookings: 'Mine bookinger',
  entry_description_header: 'Din QR-kode',
  entry_description_text:
    'Med koden kan personalet tjekke dig ind manuelt, for eksempel på et udendørs hold eller hos en personlig træner.',
};
