/*
 * Swedish texts for points, coins, badges and streaks.
 */
import type { gamification as english } from '../en/gamification';

/**
 * Neither "poäng" nor "mynt" changes in the plural, so one and other match.
 */
export const gamification: typeof english = {
  progress: 'Framsteg',
  ongoing_streak: 'Pågående streak',
  badge: 'Märke',
  mission_part_complete_title: 'Du har klarat en del av {{mission}}!',
  streak_reached: 'streak!',
  no_avatar_part: 'Ingen',
  x_points: { one: '{{count}} poäng', other: '{{count}} poäng' },
  x_coins: { one: '{{count}} mynt', other: '{{count}} mynt' },
};
