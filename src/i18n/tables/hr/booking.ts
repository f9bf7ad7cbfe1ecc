/*
 * Provides the Croatian texts for class bookings, the waiting list and the booking rules.
 */
import type { Section } from '@/i18n/types';

/**
 * The limits are plain text and must match the real rules: with 5 bookings, a class in 30 hours
 * can still be booked, but one in 3 days cannot. The 36-hour figure appears in two texts.
 */
export const booking: Section<'booking'> = {
  grab_first_in_line: 'Zauzmi prvo mjesto na listi čekanja',
  no_booked_workouts: 'Nemaš rezerviranih treninga.',
  book_here: 'Rezerviraj ovdje',
  my_booked_workouts: 'Moje rezervacije',
  see_all: 'Prikaži sve',
  blocked_workout_info_text:
    'Već imaš najveći dopušteni broj rezervacija. I dalje možeš rezervirati treninge koji počinju u sljedećih 36 sati.',
  blocked_modal_button_txt: 'Pročitaj pravila rezervacije',
  blocked_info_modal_title: 'Pravila rezervacije',
  blocked_info_modal_text:
    'Treninge je moguće rezervirati 8 dana unaprijed.\n\n' +
    'U tom razdoblju možeš imati najviše 5 rezervacija istodobno.\n\n' +
    'Treninge koji počinju u sljedećih 36 sati možeš rezervirati i kad dosegneš ograničenje.\n\n' +
    'Ne stigneš? Otkaži najkasnije 2 sata prije početka kako bi netko drugi mogao dobiti tvoje mjesto.',
};
