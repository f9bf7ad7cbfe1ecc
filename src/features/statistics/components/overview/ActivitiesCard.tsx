/*
 * Shows the leading activities of the last four weeks as a legend with a ring beside it. The of
 * prop picks the breakdown to read and the title, and names the page that a press opens.
 * getPolarData turns the minutes into slices, and the legend, the ring and the spoken text are all
 * made from those same slices, so they tell the same story.
 */
import { StyleSheet, View } from 'react-native';
import { brand } from '@/config/style';
import { strings } from '@/i18n/strings';
import { joinTexts } from '@/lib/text';
import { useAppSelector } from '@/store/hooks';
import { RingChart } from '@/ui/charts/RingChart';
import { Text } from '@/ui/text/Text';
import { useTextScale } from '@/ui/text/useTextScale';
import { getPolarData } from '../../cardData';
import { trainedTimeText } from '../../measures';
import { type CardProps, StatisticCard } from './StatisticCard';

/**
 * Each key is passed on as the page to open, breakdown is a field of the home state, and title is
 * the end of a text key. The const assertion keeps these as exact strings, which the typed lookups
 * below rely on.
 */
const sources = {
  top_activities: { breakdown: 'exercisePerActivity', title: 'top_3' },
  top_learning_activities: { breakdown: 'learningExercisePerActivity', title: 'top_3_learning' },
} as const;

/** On less, the ring goes below it, and covers no figures. */
const LEGEND_WIDTH = 176;

/** What took the most time in the last four weeks. */
export function ActivitiesCard({ of, loading }: CardProps & { of: keyof typeof sources }) {
  const { breakdown, title } = sources[of];
  // Undefined here makes the card count as missing. A breakdown that is there but gives no slices
  // is another case: the card then says that the period holds nothing.
  const activities = useAppSelector(({ home }) => home[breakdown]['4w']?.minutes);
  const slices = getPolarData(activities);
  // The legend's basis grows with the text. At a scale of 1.5 it is 264, and with the gap of 20
  // and the ring of 100 a row needs 384; on anything narrower the ring wraps to the next line.
  const flexBasis = LEGEND_WIDTH * useTextScale();
  return (
    <StatisticCard
      title={strings(`statistics.${title}`)}
      period={strings('statistics.last_4_weeks')}
      opens={of}
      says={joinTexts(slices.map(({ name, value }) => joinTexts([name, trainedTimeText(value)], ' ')))}
      missing={!activities}
      loading={loading}
    >
      {slices.length === 0 ? (
        <Text color={brand.colors.light_text}>{strings('statistics.nothing_in_period')}</Text>
      ) : (
        <View style={styles.body}>
          <View style={[styles.legend, { flexBasis }]}>
            {slices.map(({ name, value, color }, index) => (
              <View key={index} style={styles.entry}>
                <View style={[styles.dot, { backgroundColor: color }]} />
                <Text style={styles.name}>{name}</Text>
                <Text variant="h7">{trainedTimeText(value)}</Text>
              </View>
            ))}
          </View>
          <RingChart slices={slices} size={100} thickness={25} />
        </View>
      )}
    </StatisticCard>
  );
}

/**
 * Wrapping decides where the ring goes, by the legend's basis. Growing lets the legend fill what
 * is left of its line, and shrinking lets it fit when the line is narrower than the basis.
 */
const styles = StyleSheet.create({
  body: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 20,
    marginTop: 8,
  },
  legend: { flexGrow: 1, flexShrink: 1, gap: 12 },
  entry: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  dot: { width: 8, height: 8, borderRadius: 4 },
  name: { flex: 1 },
});
