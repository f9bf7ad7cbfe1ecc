/*
 * Finnish labels for the training calendar, its notifications and its padel entries.
 */
import type { trainingCalendar as english } from '../en/calendar';

/**
 * {{kind}} is inserted unchanged, without a Finnish case ending added.
 */
export const trainingCalendar: typeof english = {
  add: 'Lisää päiväkirjaan',
  notifications: 'Ilmoitukset',
  unread_notifications: 'Ilmoitukset, lukemattomia',
  saved_workouts: 'Tallennetut treenit',
  show_week: 'Näytä viikko',
  padel_training: 'Padel – harjoitus',
  padel_match: 'Padel – ottelu',
  delete_kind: 'Poista {{kind}}',
};
