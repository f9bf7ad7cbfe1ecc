/*
 * Swedish texts for challenges: start dates, members and who can see the workouts.
 */
import type { challenges as english } from '../en/challenges';

/**
 * The b tags in the seen_by texts wrap just the audience and must stay paired. Swedish uses one
 * for 1 alone, so 21 takes other: "Startar om 21 dagar".
 */
export const challenges: typeof english = {
  yours: 'Dina utmaningar',
  not_achieved: 'Inte {{unit}}',
  my_position: 'Visa min position',
  no_position: 'Din position går inte att hitta. Kontrollera i inställningarna att appen får använda den.',
  starts_tomorrow: 'Startar imorgon',
  starts_in_x_days: { one: 'Startar om {{count}} dag', other: 'Startar om {{count}} dagar' },
  day_of_x_days: { one: '{{day}} av {{count}} dag', other: '{{day}} av {{count}} dagar' },
  x_members: { one: '{{count}} medlem', other: '{{count}} medlemmar' },
  seen_by_none: 'Dina pass visas inte för <b>någon</b>',
  seen_by_friends: 'Dina pass visas för <b>dina vänner</b>',
  seen_by_all: 'Dina pass visas för <b>alla</b>',
};
