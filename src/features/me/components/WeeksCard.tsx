/*
 * Shows a statistic per week as bars, with chips to pick another. The choice lives with the
 * parent: a chip calls onChoose, and the new statistic comes back as a prop from which the series
 * is worked out again.
 */
import { StyleSheet, View } from 'react-native';
import type { TrainingStats } from '@/api/statistics/records';
import { useUnits } from '@/features/common/useUnits';
import { weekNumber } from '@/features/statistics/chartData';
import { strings } from '@/i18n/strings';
import { shortWeekText } from '@/i18n/unitTexts';
import { AnimatedBarChart } from '@/ui/charts/AnimatedBarChart';
import { FilterChips } from '@/ui/fields/FilterChips';
import { EmptyState } from '@/ui/lists/EmptyState';
import { type MeStatistic, meStatistics, weeksOf } from '../meStatistics';
import { MeCard } from './MeCard';

interface Props {
  stats: TrainingStats;
  statistic: MeStatistic;
  onChoose: (statistic: MeStatistic) => void;
}

/** The last eight weeks of a statistic, and the choice of another. */
export function WeeksCard({ stats, statistic, onChoose }: Props) {
  // There are three outcomes. Without a series just the chips are shown, a highest week of 0 gives
  // the explanation instead of a row of empty bars, and anything above 0 gives the chart.
  // Distances follow the member's unit, so a change of unit also changes the series.
  const series = weeksOf(stats, statistic, useUnits().distance);
  return (
    <MeCard title={strings('home.profile.stats_header')} period={strings('home.profile.last_eight_weeks')}>
      <View style={styles.choice}>
        <FilterChips filters={meStatistics()} value={statistic} onChange={onChoose} />
      </View>
      {series && series.max_week > 0 ? (
        <AnimatedBarChart
          data={series}
          graphHeight={150}
          kilo={statistic === 'steps'}
          labelMaker={({ week }) => shortWeekText(weekNumber(week))}
        />
      ) : null}
      {series && series.max_week === 0 ? (
        <EmptyState
          icon="statistic_calendar"
          text={strings('home.profile.no_stats_explanation', { tab_name: strings('tabbar.my_training_title') })}
        />
      ) : null}
    </MeCard>
  );
}

// A row that is swiped sideways reaches the card's edges.
const styles = StyleSheet.create({ choice: { marginHorizontal: -16, marginVertical: -12 } });
