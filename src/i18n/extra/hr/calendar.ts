/*
 * Croatian calendar and diary labels, exported as trainingCalendar.
 */
import type { trainingCalendar as english } from '../en/calendar';

/**
 * "Izbriši" takes the accusative, so the word inserted for kind has to come in that case.
 */
export const trainingCalendar: typeof english = {
  add: 'Dodaj u dnevnik',
  notifications: 'Obavijesti',
  unread_notifications: 'Obavijesti, nepročitane',
  saved_workouts: 'Spremljeni treninzi',
  show_week: 'Prikaži tjedan',
  padel_training: 'Padel – trening',
  padel_match: 'Padel – meč',
  delete_kind: 'Izbriši {{kind}}',
};
