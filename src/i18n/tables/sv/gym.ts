/*
 * Holds the Swedish texts of the gym pages: news, bookings and the entry code.
 */
import type { Section } from '@/i18n/types';

/**
 * welcome_to stops before the name of the gym, so it has to read well with a name after it.
 */
export const gym: Section<'gym'> = {
  welcome_to: 'Välkommen till',
  news_title: 'Nyheter',
  no_news: 'Här visas nyheter från ditt gym.',
  book_button: 'Boka',
  bookings: 'Bokningar',
  my_bookings: 'Mina bokningar',
  upcoming_bookings: 'Kommande bokningar',
  entry_description_header: 'Din QR-kod',
  entry_description_text:
    'Med koden kan vår personal checka in dig manuellt, till exempel på ett utomhuspass eller hos en personlig ' +
    'tränare.',
};
