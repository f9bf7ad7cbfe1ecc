/**
 * English labels for the calendar; the translations typed by it need the same keys.
 */
export const trainingCalendar = {
  add: 'Add to diary',
  notifications: 'Notifications',
  unread_notifications: 'Notifications, unread',
  saved_workouts: 'Saved workouts',
  show_week: 'Show week',
  padel_training: 'Padel - Training',
  padel_match: 'Padel - Match',
  delete_kind: 'Delete {{kind}}',
};
