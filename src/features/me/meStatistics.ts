import type { ActivityShare, TrainingStats } from '@/api/statistics/records';
import { FENDRA } from '@/config/editions';
import { isWL } from '@/config/isWL';
import { trainedTimeText } from '@/features/statistics/measures';
import { findString, strings } from '@/i18n/strings';
import type { TextKey } from '@/i18n/types';
import { distanceText } from '@/i18n/unitTexts';
import { textOf } from '@/lib/text';
import { getDistanceInLocalUnit } from '@/lib/units';
import type { Breakdown } from '@/store/statistics/state';

/** What the weeks and the mix of activities on the Me page are about. */
export type MeStatistic = 'minutes' | 'workouts' | 'distance' | 'gym' | 'steps';

const titles: [MeStatistic, TextKey][] = [
  ['minutes', 'statistics.time'],
  ['workouts', 'statistics.workouts'],
  ['distance', 'statistics.distance'],
  ...(isWL(FENDRA) ? [['gym', 'statistics.gym'] as [MeStatistic, TextKey]] : []),
  ['steps', 'statistics.steps'],
];

export const meStatistics = () => titles.map(([value, title]) => ({ value, title: strings(title) }));

export interface WeekSeries {
  weeks: { week: string; value: number }[];
  max_week: number;
}

/** The chosen statistic week by week. Nothing where the service has none. */
export function weeksOf(stats: TrainingStats, statistic: MeStatistic, distanceUnit?: string): WeekSeries | undefined {
  const inUnit = (value: number) => (statistic === 'distance' ? getDistanceInLocalUnit(value, distanceUnit) : value);
  const weeks =
    statistic === 'gym'
      ? stats.fendra_classes?.weeks?.map(({ week, classes, gym_workouts, pt_workouts, value }) => ({
          week,
          value: value ?? classes + gym_workouts + pt_workouts,
        }))
      : stats[statistic]?.weeks;
  if (!weeks) return undefined;
  const shown = weeks.map(({ week, value }) => ({ week: textOf(week), value: inUnit(value) }));
  return { weeks: shown, max_week: Math.max(0, ...shown.map(({ value }) => value)) };
}

const lists: Partial<Record<MeStatistic, keyof Breakdown>> = {
  minutes: 'minutes',
  workouts: 'workouts',
  distance: 'kilometers',
  gym: 'gym',
};

/** The activities that make up the chosen statistic. Steps have none. */
export function activitiesOf(breakdown: Breakdown | undefined, statistic: MeStatistic): readonly ActivityShare[] {
  const list = lists[statistic];
  return (list && breakdown?.[list]) ?? [];
}

/** What was done at the gym comes as a key. */
function gymName(key: string): string {
  if (key === 'classes') return strings('log_activity.activity_type.class');
  if (key === 'gym_workouts') return strings('log_activity.activity_type.gym');
  return findString(`statistics.${key}`) ?? key;
}

/** An activity and how much of it there was: "Running", "1h 30m". */
export function activityTexts({ name, value }: ActivityShare, statistic: MeStatistic, distanceUnit?: string) {
  const amounts: Partial<Record<MeStatistic, () => string>> = {
    minutes: () => trainedTimeText(value),
    distance: () => distanceText(value, distanceUnit),
  };
  return { name: statistic === 'gym' ? gymName(name) : name, amount: amounts[statistic]?.() ?? textOf(value) };
}
