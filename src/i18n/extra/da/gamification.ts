/*
 * Danish texts for points, coins, streaks and badges. "Point" stays the same in the plural, while
 * "mønt" becomes "mønter".
 */
import type { gamification as english } from '../en/gamification';

export const gamification: typeof english = {
  progress: 'Fremskridt',
  ongoing_streak: 'Igangværende streak',
  badge: 'Mærke',
  mission_part_complete_title: 'Du har gennemført en del af {{mission}}!',
  streak_reached: 'i træk!',
  no_avatar_part: 'Ingen',
  x_points: { one: '{{count}} point', other: '{{count}} point' },
  x_coins: { one: '{{count}} mønt', other: '{{count}} mønter' },
};
