/**
 * Supplies the English texts for class bookings and their rules. The limits are plain wording, and
 * the 36 hours appear in both blocked_workout_info_text and blocked_info_modal_text, so a changed
 * limit has to be edited in both.
 */
export const booking = {
  grab_first_in_line: 'Take the first spot in the queue',
  no_booked_workouts: 'You have no booked classes.',
  book_here: 'Book here',
  my_booked_workouts: 'My bookings',
  see_all: 'See all',
  blocked_workout_info_text:
    'You already have as many bookings as you can hold. You can still book classes that start within 36 hours.',
  blocked_modal_button_txt: 'Read the booking rules',
  blocked_info_modal_title: 'Booking rules',
  blocked_info_modal_text:
    'Classes open for booking 8 days ahead.\n\n' +
    'You can hold up to 5 bookings at a time within that period.\n\n' +
    'Classes that start within 36 hours can be booked even if you have reached the limit.\n\n' +
    "Can't make it? Cancel at least 2 hours before the class starts, so that someone else can take your spot.",
};
