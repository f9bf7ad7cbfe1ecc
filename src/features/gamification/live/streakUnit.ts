import { strings } from '@/i18n/strings';

/** The word after the count of a streak that has just grown. None for a unit other than days and weeks. */
export function unitOfStreak(unit: string | undefined, count: number): string {
  const isOne = count <= 1;
  if (unit === 'day') return strings(`gamification.${isOne ? 'day' : 'days'}_of_streak`, { count });
  if (unit === 'week') return strings(`gamification.${isOne ? 'week' : 'weeks'}_of_streak`, { count });
  return '';
}
