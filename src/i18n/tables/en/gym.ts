/**
 * Supplies the English texts for a gym's news, bookings and QR code entry. The entry texts cover
 * two cases: staff checking a member in by hand, and the member using the reader at the door,
 * where \n puts each sentence on its own line.
 */
export const gym = {
  welcome_to: 'Welcome to',
  news_title: 'News',
  no_news: 'News from your gym will appear here.',
  book_button: 'Book',
  bookings: 'Bookings',
  my_bookings: 'My reservations',
  upcoming_bookings: 'Upcoming bookings',
  entry_description_header: 'Your QR code',
  entry_description_text:
    'Our staff can use this code to check you in by hand, for example at an outdoor class or a session with a ' +
    'personal trainer.',
  entry_description_checkin_header: 'Check in with your QR code',
  entry_description_checkin_text:
    'You can check in at the door with your QR code at every gym that has a reader.\n' +
    'Hold the code up to the reader and wait for the door to open.\n' +
    'There is no need to bring your member card.',
};
