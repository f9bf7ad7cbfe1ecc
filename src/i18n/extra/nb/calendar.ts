/*
 * Norwegian calendar and diary labels, exported as trainingCalendar.
 */
import type { trainingCalendar as english } from '../en/calendar';

/**
 * delete_kind inserts kind in mid-sentence, so a lower-case word reads best there.
 */
export const trainingCalendar: typeof english = {
  add: 'Legg til i dagboken',
  notifications: 'Varsler',
  unread_notifications: 'Varsler, uleste',
  saved_workouts: 'Lagrede økter',
  show_week: 'Vis uke',
  padel_training: 'Padel – trening',
  padel_match: 'Padel – kamp',
  delete_kind: 'Slett {{kind}}',
};
