/*
 * Holds the Swedish texts for booked workouts, together with the booking rules shown to members.
 */
import type { Section } from '@/i18n/types';

/**
 * The limits are plain words in the prose, not slots, so a changed rule needs a new text. The 36
 * hours stand in both blocked_workout_info_text and blocked_info_modal_text and have to agree.
 */
export const booking: Section<'booking'> = {
  grab_first_in_line: 'Bli först i kön',
  no_booked_workouts: 'Du har inga bokade pass.',
  book_here: 'Boka här',
  my_booked_workouts: 'Mina bokningar',
  see_all: 'Se alla',
  blocked_workout_info_text:
    'Du har redan så många bokningar som du får ha. Du kan fortfarande boka pass som börjar inom 36 timmar.',
  blocked_modal_button_txt: 'Läs bokningsreglerna',
  blocked_info_modal_title: 'Bokningsregler',
  blocked_info_modal_text:
    'Passen går att boka 8 dagar i förväg.\n\n' +
    'Du kan ha upp till 5 bokningar åt gången under den perioden.\n\n' +
    'Pass som börjar inom 36 timmar kan du boka även om du har nått gränsen.\n\n' +
    'Får du förhinder? Avboka senast 2 timmar före passet, så kan någon annan ta din plats.',
};
