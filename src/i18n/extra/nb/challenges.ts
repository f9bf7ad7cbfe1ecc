/*
 * Norwegian texts for challenges: start dates, members and who can see the workouts.
 */
import type { challenges as english } from '../en/challenges';

/**
 * In day_of_x_days the total is the count that selects the form, while day is merely inserted: day
 * 1 of 10 gives "1 av 10 dager".
 */
export const challenges: typeof english = {
  yours: 'Dine utfordringer',
  not_achieved: 'Ikke {{unit}}',
  my_position: 'Vis posisjonen min',
  no_position: 'Fant ikke posisjonen din. Sjekk i innstillingene at appen får bruke den.',
  starts_tomorrow: 'Starter i morgen',
  starts_in_x_days: { one: 'Starter om {{count}} dag', other: 'Starter om {{count}} dager' },
  day_of_x_days: { one: '{{day}} av {{count}} dag', other: '{{day}} av {{count}} dager' },
  x_members: { one: '{{count}} medlem', other: '{{count}} medlemmer' },
  seen_by_none: 'Øktene dine vises ikke for <b>noen</b>',
  seen_by_friends: 'Øktene dine vises for <b>vennene dine</b>',
  seen_by_all: 'Øktene dine vises for <b>alle</b>',
};
