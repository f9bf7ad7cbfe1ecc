/*
 * Norwegian texts for booked classes and the booking limits.
 */
import type { Section } from '@/i18n/types';

/**
 * The 36-hour exception appears in both blocked texts, so change them together. As worded, a user
 * with 5 bookings can still book a class starting in 30 hours, but not one in 48.
 */
export const booking: Section<'booking'> = {
  grab_first_in_line: 'Bli først i køen',
  no_booked_workouts: 'Du har ingen bookede timer.',
  book_here: 'Book her',
  my_booked_workouts: 'Mine bookinger',
  see_all: 'Se alle',
  blocked_workout_info_text:
    'Du har allerede så mange bookinger som du kan ha. Du kan fortsatt booke gruppetimer som starter innen 36 timer.',
  blocked_modal_button_txt: 'Les bookingreglene',
  blocked_info_modal_title: 'Bookingregler',
  blocked_info_modal_text:
    'Timene kan bookes 8 dager i forveien.\n\n' +
    'Du kan ha opptil 5 bookinger om gangen i denne perioden.\n\n' +
    'Gruppetimer som starter innen 36 timer, kan du booke selv om du har nådd grensen.\n\n' +
    'Kan du ikke komme? Avbestill senest 2 timer før start, så kan noen andre få plassen din.',
};
