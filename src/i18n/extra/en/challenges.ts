/**
 * English texts for challenges, and the model for their translations. Counted texts carry a one
 * and an other form: day 3 with a count of 10 reads "3 of 10 days", and 1 member reads "1 Member".
 */
export const challenges = {
  yours: 'Your challenges',
  /** Before a result that is missing, such as "done". */
  not_achieved: 'Not {{unit}}',
  my_position: 'Show my position',
  no_position: "Your position can't be found. Check in the settings that the app may use it.",
  starts_tomorrow: 'Starts tomorrow',
  starts_in_x_days: { one: 'Starts in {{count}} day', other: 'Starts in {{count}} days' },
  day_of_x_days: { one: '{{day}} of {{count}} day', other: '{{day}} of {{count}} days' },
  x_members: { one: '{{count}} Member', other: '{{count}} Members' },
  seen_by_none: 'Your workouts are displayed for <b>None</b>',
  seen_by_friends: 'Your workouts are displayed for <b>Friends</b>',
  seen_by_all: 'Your workouts are displayed for <b>All</b>',
};
