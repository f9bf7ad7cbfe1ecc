/*
 * German labels for the training calendar, its notifications and its padel entries.
 */
import type { trainingCalendar as english } from '../en/calendar';

/**
 * {{kind}} comes first because the German verb ends the phrase.
 */
export const trainingCalendar: typeof english = {
  add: 'Zum Tagebuch hinzufügen',
  notifications: 'Mitteilungen',
  unread_notifications: 'Mitteilungen, ungelesen',
  saved_workouts: 'Gespeicherte Workouts',
  show_week: 'Woche anzeigen',
  padel_training: 'Padel – Training',
  padel_match: 'Padel – Match',
  delete_kind: '{{kind}} löschen',
};
