/*
 * Norwegian texts for points, coins, badges and streaks.
 */
import type { gamification as english } from '../en/gamification';

/**
 * streak_reached starts in lower case and so reads as the end of a phrase.
 */
export const gamification: typeof english = {
  progress: 'Fremgang',
  ongoing_streak: 'Pågående streak',
  badge: 'Merke',
  mission_part_complete_title: 'Du har fullført en del av {{mission}}!',
  streak_reached: 'streak!',
  no_avatar_part: 'Ingen',
  x_points: { one: '{{count}} poeng', other: '{{count}} poeng' },
  x_coins: { one: '{{count}} mynt', other: '{{count}} mynter' },
};
