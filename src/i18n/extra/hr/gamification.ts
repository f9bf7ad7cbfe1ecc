/*
 * Croatian texts for points, coins, badges and streaks.
 */
import type { Whole } from '@/i18n/types';
import type { gamification as english } from '../en/gamification';

/**
 * Points need three endings: "1 bod", "3 boda", "5 bodova". Coins share one ending for few and
 * other, yet both keys are given.
 */
export const gamification: Whole<typeof english> = {
  progress: 'Napredak',
  ongoing_streak: 'Niz u tijeku',
  badge: 'Značka',
  mission_part_complete_title: 'Dio izazova {{mission}} je dovršen!',
  streak_reached: 'zaredom!',
  no_avatar_part: 'Ništa',
  x_points: { one: '{{count}} bod', few: '{{count}} boda', other: '{{count}} bodova' },
  x_coins: { one: '{{count}} novčić', few: '{{count}} novčića', other: '{{count}} novčića' },
};
