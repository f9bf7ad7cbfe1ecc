import { strings } from '@/i18n/strings';

/** The word after the count of a streak that has just grown. None for a unit other than days and weeks. */
export function unitOfStreak(unit: string | undefined, count: number): string {
  const isOne = count <= 1;
  if (unit === 'day') return strings(isOne ? 'gamification.day_of_streak' : 'gamification.days_of_streak');
  if (unit === 'week') return strings(isOne ? 'gamification.week_of_streak' : 'gamification.weeks_of_streak');
  return '';
}
