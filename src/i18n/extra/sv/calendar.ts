/*
 * Swedish calendar and diary labels, exported as trainingCalendar.
 */
import type { trainingCalendar as english } from '../en/calendar';

/**
 * unread_notifications repeats the plain notifications label and adds the unread state after a
 * comma.
 */
export const trainingCalendar: typeof english = {
  add: 'Lägg till i dagboken',
  notifications: 'Notiser',
  unread_notifications: 'Notiser, olästa',
  saved_workouts: 'Sparade pass',
  show_week: 'Visa vecka',
  padel_training: 'Padel – träning',
  padel_match: 'Padel – match',
  delete_kind: 'Ta bort {{kind}}',
};
