/**
 * English texts for navigation and page failures, which tell a page that did not load from one
 * that broke.
 */
export const shell = {
  go_back: 'Go back',
  load_failed_title: 'This page did not load',
  load_failed_text: 'Check your connection and try again.',
  screen_threw_title: 'Something went wrong on this page',
  screen_threw_text: 'The rest of the app still works. Try again, or come back later.',
  unread: '{{title}}, new notifications',
  cast: 'Cast to a screen',
};
