export const gamification = {
  progress: 'Progress',
  ongoing_streak: 'Ongoing streak',
  badge: 'Badge',
  mission_part_complete_title: 'You completed a part of {{mission}}!',
  /** After a count of days or weeks. */
  streak_reached: 'streak!',
  /** Leaves a part of the avatar out. */
  no_avatar_part: 'None',
  x_points: { one: '{{count}} Point', other: '{{count}} Points' },
  x_coins: { one: '{{count}} Coin', other: '{{count}} Coins' },
};
