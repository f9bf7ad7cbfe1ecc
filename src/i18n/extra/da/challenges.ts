/*
 * Danish texts for challenges, keyed as in English.
 */
import type { challenges as english } from '../en/challenges';

/**
 * `{{count}}` chooses the plural form, while `{{day}}` is merely inserted: a count of 3 ends in
 * "af 3 dage". The bold markers must stay paired, as the audit checks.
 */
export const challenges: typeof english = {
  yours: 'Dine udfordringer',
  not_achieved: 'Ikke {{unit}}',
  my_position: 'Vis min position',
  no_position: 'Din position kan ikke findes. Tjek i indstillingerne, at appen må bruge den.',
  starts_tomorrow: 'Starter i morgen',
  starts_in_x_days: { one: 'Starter om {{count}} dag', other: 'Starter om {{count}} dage' },
  day_of_x_days: { one: '{{day}} af {{count}} dag', other: '{{day}} af {{count}} dage' },
  x_members: { one: '{{count}} medlem', other: '{{count}} medlemmer' },
  seen_by_none: 'Dine træninger vises ikke for <b>nogen</b>',
  seen_by_friends: 'Dine træninger vises for <b>dine venner</b>',
  seen_by_all: 'Dine træninger vises for <b>alle</b>',
};
