/*
 * German texts for points, coins, streaks, badges and missions.
 */
import type { gamification as english } from '../en/gamification';

/**
 * streak_reached is only the end of a phrase, as in "5 Tage in Folge!".
 */
export const gamification: typeof english = {
  progress: 'Fortschritt',
  ongoing_streak: 'Laufende Serie',
  badge: 'Abzeichen',
  mission_part_complete_title: 'Du hast einen Teil von {{mission}} geschafft!',
  streak_reached: 'in Folge!',
  no_avatar_part: 'Ohne',
  x_points: { one: '{{count}} Punkt', other: '{{count}} Punkte' },
  x_coins: { one: '{{count}} Münze', other: '{{count}} Münzen' },
};
