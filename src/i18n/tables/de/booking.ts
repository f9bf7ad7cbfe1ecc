/*
 * German texts for the user's booked classes and the booking limit, with a brief notice and a
 * longer explanation of the rules.
 */
import type { Section } from '@/i18n/types';

/**
 * The limits are fixed in the wording, not passed in. The 36-hour exception appears in both the
 * notice and the rules text, so both must change together.
 */
export const booking: Section<'booking'> = {
  grab_first_in_line: 'Sichere dir Platz 1 der Warteliste',
  no_booked_workouts: 'Du hast keine Kurse gebucht.',
  book_here: 'Hier buchen',
  my_booked_workouts: 'Meine Buchungen',
  see_all: 'Alle anzeigen',
  blocked_workout_info_text:
    'Du hast bereits die Höchstzahl an Buchungen. Kurse, die innerhalb von 36 Stunden beginnen, kannst du trotzdem ' +
    'buchen.',
  blocked_modal_button_txt: 'Buchungsregeln lesen',
  blocked_info_modal_title: 'Buchungsregeln',
  blocked_info_modal_text:
    'Kurse sind 8 Tage im Voraus buchbar.\n\n' +
    'In diesem Zeitraum kannst du bis zu 5 Buchungen gleichzeitig haben.\n\n' +
    'Kurse, die innerhalb von 36 Stunden beginnen, kannst du auch buchen, wenn du das Limit erreicht hast.\n\n' +
    'Du schaffst es nicht? Storniere spätestens 2 Stunden vor Kursbeginn, damit jemand anderes deinen Platz bekommt.',
};
