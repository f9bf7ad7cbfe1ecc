import type { Period, SeriesBucket } from '@/api/statistics/records';
import { strings } from '@/i18n/strings';
import { roundTo } from '@/lib/numbers';
import type { StatisticKey } from '@/resources/__base/config';

const totals: Partial<
  Record<
    StatisticKey,
    'total' | 'total_checkins' | 'total_workouts' | 'total_distance' | 'total_steps' | 'weight_lifted'
  >
> = {
  minutes_trained: 'total',
  check_ins: 'total_checkins',
  workouts: 'total_workouts',
  distance: 'total_distance',
  steps: 'total_steps',
  weight_lifted: 'weight_lifted',
};

/** What stands under the figures of a page whose bars are as long as `period`. */
export function getLabels(period: Period, statistic: StatisticKey) {
  return {
    average: `${strings('statistics.average')} ${strings(`statistics.per_${period}`)}`,
    best: period === 'day' || period === 'week' ? strings(`statistics.best_${period}`) : '',
    total_change: strings(`statistics.${totals[statistic] ?? 'total_change'}`),
  };
}

/** The average of those days, weeks, months or years in which anything was done. */
export function getAveragePerPeriod(buckets: readonly SeriesBucket[] = [], total: number): number | undefined {
  const active = buckets.filter(({ value }) => value > 0).length;
  return active ? roundTo(total / active, 2) : undefined;
}
