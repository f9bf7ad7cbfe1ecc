/*
 * German texts for a gym's page: welcome line, news, bookings and the QR code for check-in.
 */
import type { Section } from '@/i18n/types';

/**
 * "Willkommen bei" needs a gym name after it to be complete. The two QR texts cover different
 * cases: staff checking someone in by hand, and members using the reader at the door.
 */
export const gym: Section<'gym'> = {
  welcome_to: 'Willkommen bei',
  news_title: 'Neuigkeiten',
  no_news: 'Hier erscheinen Neuigkeiten aus deinem Studio.',
  book_button: 'Buchen',
  bookings: 'Buchungen',
  my_bookings: 'Meine Buchungen',
  upcoming_bookings: 'Kommende Buchungen',
  entry_description_header: 'Dein QR-Code',
  entry_description_text:
    'Mit diesem Code kann unser Team dich von Hand einchecken, zum Beispiel bei einem Outdoor-Kurs oder beim ' +
    'Personal Training.',
  entry_description_checkin_header: 'Mit deinem QR-Code einchecken',
  entry_description_checkin_text:
    'In jedem Studio mit Lesegerät kannst du an der Tür mit deinem QR-Code einchecken.\n' +
    'Halte den Code an das Lesegerät und warte, bis sich die Tür öffnet.\n' +
    'Deine Mitgliedskarte brauchst du nicht.',
};
