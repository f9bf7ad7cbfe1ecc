/*
 * Draws two cards about the body: a row of faces for how recent days felt, and a curve of the
 * weight. Both read from healthStats and write their values through measureOf. FormCard leaves the
 * wait for its figures to StatisticCard, by way of missing and loading, while WeightCard draws
 * nothing at all as long as the store has no weighings.
 */
import { StyleSheet, View } from 'react-native';
import { brand } from '@/config/style';
import { useUnits } from '@/features/common/useUnits';
import { moodFace } from '@/features/diary/moodFace';
import { dateText } from '@/i18n/dates';
import { strings } from '@/i18n/strings';
import { joinTexts } from '@/lib/text';
import { useAppSelector } from '@/store/hooks';
import { CurveChart } from '@/ui/charts/CurveChart';
import { Picture } from '@/ui/Picture';
import { ScalingText } from '@/ui/text/ScalingText';
import { Text } from '@/ui/text/Text';
import { useToday } from '@/ui/useNow';
import { getVerticalTicks } from '../../axes';
import { getAreaChartData } from '../../cardData';
import { measureOf } from '../../measures';
import { type CardProps, StatisticCard } from './StatisticCard';

/** How the member felt on each of the last days. */
export function FormCard({ loading }: CardProps) {
  const days = useAppSelector(({ home }) => home.healthStats.weeklyform);
  const { text } = measureOf('form', {});
  // A value of null is a day without an answer and puts false in the list instead of a text. The
  // test is against null and not for truth, so a 0 would still be spoken. The weekday is given in
  // full here, since the single letter under each face tells a listener little.
  const felt = days?.map(({ date, value }) => value !== null && joinTexts([dateText(date, 'dddd'), text(value)], ' '));
  return (
    <StatisticCard
      title={strings('statistics.form')}
      period={strings('statistics.last_7_days')}
      opens="form"
      says={joinTexts(felt ?? [])}
      missing={!days}
      loading={loading}
    >
      <View style={styles.faces}>
        {days?.map(({ date, value }) => (
          <View key={date} style={styles.day}>
            <View style={styles.face}>
              <Picture name={value === null ? 'dash' : moodFace(value)} size={value === null ? 20 : 30} />
            </View>
            <ScalingText size={11} color={brand.colors.axisLabel}>
              {dateText(date, 'ddd').charAt(0).toUpperCase()}
            </ScalingText>
          </View>
        ))}
      </View>
    </StatisticCard>
  );
}

/** The weight over the last six months. */
export function WeightCard() {
  const weighings = useAppSelector(({ home }) => home.healthStats.weight?.recent_notations);
  const measure = measureOf('weight', useUnits());
  // This hook, like those above, must run before the early return. Below it, the number of hooks
  // would differ between a render without weighings and one with them, which React forbids.
  const today = useToday();
  // Only absent weighings hide the card. An empty list goes on, and if it gives no points, the
  // card says that the period holds nothing.
  if (!weighings) return null;
  // The x of the last point also sets how many marks the chart gets, each of them empty: an x of 6
  // gives six marks without text.
  const { points, change } = getAreaChartData(weighings, measure, today);
  // The ticks are worked out from a list of series, so the single curve is wrapped in one.
  const series = { chartData: [points], tickLabels: [] };
  // Used to put a dot on the peak. For 80, 83, 81, 83 and 82 it is 83, and only the first 83 gets
  // the dot; the last point, 82, gets the other. Without points Math.max gives -Infinity, but then
  // no chart is drawn to use it.
  const highest = Math.max(...points.map(({ y }) => y));
  return (
    <StatisticCard
      title={strings('statistics.weight')}
      period={strings('statistics.last_6_months')}
      level={change === undefined ? undefined : measure.axisText(change)}
      levelText={strings('statistics.change')}
      opens="weight"
    >
      {points.length === 0 ? (
        <Text color={brand.colors.light_text}>{strings('statistics.nothing_in_period')}</Text>
      ) : (
        <CurveChart
          height={120}
          points={points}
          dots={[...points.filter(({ y }) => y === highest).slice(0, 1), ...points.slice(-1)]}
          levels={getVerticalTicks('weight', series, measure)}
          marks={Array.from({ length: points.at(-1)?.x ?? 0 }, () => ({}))}
        />
      )}
    </StatisticCard>
  );
}

/**
 * The fixed height of a face holds both the dash of 20 and the mood of 30, so the letters below
 * stay in line across the days.
 */
const styles = StyleSheet.create({
  faces: { flexDirection: 'row', marginTop: 8 },
  day: { flex: 1, alignItems: 'center', gap: 4 },
  face: { height: 32, justifyContent: 'center' },
});
