/*
 * Supplies the Finnish texts for class bookings, the empty list and the booking rules.
 */
import type { Section } from '@/i18n/types';

/**
 * The limits of 8 days, 5 bookings, 36 hours and 2 hours are wording only. They match the English
 * booking texts, so a changed rule has to be edited in each language.
 */
export const booking: Section<'booking'> = {
  grab_first_in_line: 'Nappaa jonon ensimmäinen paikka',
  no_booked_workouts: 'Sinulla ei ole varattuja tunteja.',
  book_here: 'Varaa tästä',
  my_booked_workouts: 'Omat varaukset',
  see_all: 'Näytä kaikki',
  blocked_workout_info_text:
    'Sinulla on jo enimmäismäärä varauksia. Voit silti varata tunteja, jotka alkavat 36 tunnin sisällä.',
  blocked_modal_button_txt: 'Lue varaussäännöt',
  blocked_info_modal_title: 'Varaussäännöt',
  blocked_info_modal_text:
    'Tunnit avautuvat varattaviksi 8 päivää etukäteen.\n\n' +
    'Sinulla voi olla tälle ajalle enintään 5 varausta kerrallaan.\n\n' +
    '36 tunnin sisällä alkavia tunteja voi varata, vaikka raja olisi täynnä.\n\n' +
    'Etkö pääse paikalle? Peru viimeistään 2 tuntia ennen tunnin alkua, jotta joku muu saa paikkasi.',
};
