/*
 * Danish labels for the training calendar. `{{kind}}` is a parameter, so its name stays
 * untranslated.
 */
import type { trainingCalendar as english } from '../en/calendar';

export const trainingCalendar: typeof english = {
  add: 'Føj til dagbogen',
  notifications: 'Notifikationer',
  unread_notifications: 'Notifikationer, ulæste',
  saved_workouts: 'Gemte træninger',
  show_week: 'Vis uge',
  padel_training: 'Padel – træning',
  padel_match: 'Padel – kamp',
  delete_kind: 'Slet {{kind}}',
};
