/*
 * Norwegian texts for the user's gym: news, bookings and check-in by QR code.
 */
import type { Section } from '@/i18n/types';

/**
 * Two check-in routes are described: entry_description_text is for staff who check the user in by
 * hand, the checkin pair for the reader at the door. Single \n breaks keep the door steps on
 * separate lines.
 */
export const gym: Section<'gym'> = {
  welcome_to: 'Velkommen til',
  news_title: 'Nyheter',
  no_news: 'Nyheter fra treningssenteret ditt vises her.',
  book_button: 'Book',
  bookings: 'Bookinger',
  my_bookings: 'Mine bookinger',
  upcoming_bookings: 'Kommende bookinger',
  entry_description_header: 'Din QR-kode',
  entry_description_text:
    'Med koden kan de ansatte sjekke deg inn manuelt, for eksempel på en utetime eller hos en personlig trener.',
  entry_description_checkin_header: 'Sjekk inn med QR-koden din',
  entry_description_checkin_text:
    'Du kan sjekke inn ved døren med QR-koden din på alle sentre som har en leser.\n' +
    'Hold koden opp mot leseren, og vent til døren åpner seg.\n' +
    'Du trenger ikke å ta med medlemskortet.',
};
