/**
 * English labels for general controls and for empty or failed loads, shared by no particular
 * topic.
 */
export const kit = {
  back: 'Back',
  previous: 'Previous',
  more: 'More actions',
  menu: 'Menu',
  loading: 'Loading',
  refresh: 'Refresh',
  clear_search: 'Clear search',
  filters: 'Filters',
  empty: 'Nothing here yet',
  load_failed: 'Could not load',
  load_failed_hint: 'Check your connection and try again.',
};
