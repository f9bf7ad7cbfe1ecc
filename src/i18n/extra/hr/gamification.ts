import type { gamification as english } from '../en/gamification';

export const gamification: typeof english = {
  progress: 'Napredak',
  ongoing_streak: 'Niz u tijeku',
  badge: 'Značka',
  mission_part_complete_title: 'Dio izazova {{mission}} je dovršen!',
  streak_reached: 'zaredom!',
  no_avatar_part: 'Ništa',
};
