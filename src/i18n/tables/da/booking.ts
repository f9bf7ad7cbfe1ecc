/*
 * Danish texts for booking classes, including the rules shown to a member who has reached the
 * limit.
 */
import type { Section } from '@/i18n/types';

/**
 * The limits are plain text, not placeholders. The 36 hours appear in both the short notice and
 * the full rules, so change them together.
 */
export const booking: Section<'booking'> = {
  grab_first_in_line: 'Tag den første plads i køen',
  no_booked_workouts: 'Du har ingen bookede hold.',
  book_here: 'Book her',
  my_booked_workouts: 'Mine bookinger',
  see_all: 'Se alle',
  blocked_workout_info_text:
    'Du har allerede så mange bookinger, som du kan have. Du kan stadig booke hold, der begynder inden for 36 ' +
    'timer.',
  blocked_modal_button_txt: 'Læs bookingreglerne',
  blocked_info_modal_title: 'Bookingregler',
  blocked_info_modal_text:
    'Holdene kan bookes 8 dage før.\n\n' +
    'Du kan have op til 5 bookinger ad gangen i den periode.\n\n' +
    'Hold, der begynder inden for 36 timer, kan bookes, selv om du har nået grænsen.\n\n' +
    'Kan du ikke komme? Meld afbud senest 2 timer før holdet begynder, så en anden kan få din plads.',
};
