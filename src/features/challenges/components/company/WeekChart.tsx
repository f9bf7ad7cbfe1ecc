import { useRef } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import type { ChallengeStats } from '@/api/challenges/statsRecords';
import { brand } from '@/config/style';
import { weekText } from '@/i18n/unitTexts';
import { BAR_FOOT, BAR_HEAD, Bar, BaseLine } from '@/ui/charts/Bar';
import { barHeight } from '@/ui/charts/barHeight';
import { ScalingText } from '@/ui/text/ScalingText';
import { shortResult } from '../../standings';

interface Props {
  stats: ChallengeStats;
  /** Of the tallest bar. */
  graphHeight: number;
}

/** The member's weeks so far beside the weekly goal, which stars say was reached. */
export function WeekChart({ stats, graphHeight }: Props) {
  const scroll = useRef<ScrollView>(null);
  const { weekly_goal: goal, result_unit: unit } = stats;
  const { weeks } = stats.my_result;
  const highest = Math.max(1, goal, ...weeks.map(({ result }) => result));
  return (
    <View style={[styles.chart, { height: graphHeight + STAR + BAR_HEAD + BAR_FOOT }]}>
      <View style={[styles.goal, { bottom: BAR_FOOT + (graphHeight * goal) / highest }]}>
        <ScalingText size={10} align="right" color={brand.colors.axisLabel}>
          {`${shortResult(goal)} ${unit.charAt(0)}`}
        </ScalingText>
      </View>
      {/* A long challenge has more weeks than fit, and the latest matter most. */}
      <ScrollView
        ref={scroll}
        horizontal
        showsHorizontalScrollIndicator={false}
        onContentSizeChange={() => scroll.current?.scrollToEnd({ animated: false })}
        style={styles.weeks}
        contentContainerStyle={[styles.bars, { minWidth: weeks.length * PLACE }]}
      >
        <BaseLine />
        {weeks.map(({ week, calendar_week, result, achieved }, order) => (
          <Bar
            key={week}
            order={order}
            height={barHeight(result, highest, graphHeight)}
            value={shortResult(result)}
            label={weekText(calendar_week)}
            star={achieved}
          />
        ))}
      </ScrollView>
    </View>
  );
}

/** Stands above the value of a week that has reached its goal. */
const STAR = 20;
/** Of a week, whose name is as long as the German "KW 46". */
const PLACE = 37;

const styles = StyleSheet.create({
  chart: { justifyContent: 'flex-end' },
  goal: { position: 'absolute', right: 0, left: 0, borderBottomWidth: 1, borderBottomColor: brand.colors.border },
  // Keeps the last bar clear of the goal's text.
  weeks: { marginRight: 30 },
  bars: { flexGrow: 1, alignItems: 'flex-end' },
});
