import { strings } from '@/i18n/strings';

/** The word after the count of a streak that has just grown. None for a unit other than days and weeks. */
export function unitOfStreak(unit: string | undefined, streak: number): string {
  const count = Math.max(1, streak);
  if (unit === 'day') return strings('gamification.days_of_streak', { count });
  if (unit === 'week') return strings('gamification.weeks_of_streak', { count });
  return '';
}
