/*
 * Shows this week's distance or lifted weight as a headline, with no body beneath it. The of prop
 * settles everything else: the state field to read, the texts, the measure that writes the number,
 * and the page that opens.
 */
import { useUnits } from '@/features/common/useUnits';
import { strings } from '@/i18n/strings';
import { useAppSelector } from '@/store/hooks';
import { measureOf } from '../../measures';
import { type CardProps, StatisticCard } from './StatisticCard';

const sources = {
  distance: { weeks: 'distance', period: 'distance_this_week' },
  weight_lifted: { weeks: 'lifted_weight', period: 'lifted_weight_this_week' },
} as const;

/** What was done this week, as one number. It shares a row. */
export function NumberCard({ of, loading }: CardProps & { of: keyof typeof sources }) {
  const { weeks, period } = sources[of];
  const held = useAppSelector(({ home }) => home.trainingStats[weeks]?.weeks);
  const measure = measureOf(of, useUnits());
  // The last week held is taken to be the present one. An empty list gives undefined and so no
  // headline, whereas a week of 0 is still written out.
  const thisWeek = held?.at(-1)?.value;
  return (
    <StatisticCard
      title={strings(`statistics.${of}`)}
      period={strings(`statistics.${period}`)}
      level={thisWeek === undefined ? undefined : measure.text(thisWeek)}
      opens={of}
      missing={!held}
      loading={loading}
      style={{ flex: 1 }}
    />
  );
}
