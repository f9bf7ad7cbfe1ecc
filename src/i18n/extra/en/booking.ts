export const booking = {
  no_free_times: 'No free times this week.',
  no_bookings: 'You have no reservations yet.',
};
