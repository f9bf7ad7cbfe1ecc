/*
 * Finnish texts for points, coins, streaks, badges and missions.
 */
import type { gamification as english } from '../en/gamification';

/**
 * Points and coins need both forms: "1 piste" but "5 pistettä", "1 kolikko" but "5 kolikkoa".
 */
export const gamification: typeof english = {
  progress: 'Edistyminen',
  ongoing_streak: 'Käynnissä oleva putki',
  badge: 'Merkki',
  mission_part_complete_title: 'Suoritit osan haasteesta {{mission}}!',
  streak_reached: 'putki!',
  no_avatar_part: 'Ei mitään',
  x_points: { one: '{{count}} piste', other: '{{count}} pistettä' },
  x_coins: { one: '{{count}} kolikko', other: '{{count}} kolikkoa' },
};
