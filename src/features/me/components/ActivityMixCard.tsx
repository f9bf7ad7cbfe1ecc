/*
 * Draws a card with the member's activities as a ring and a legend. Both are made from the same
 * slices, so a dot in the legend has the colour of its part of the ring. The statistic and the
 * distance unit shape only the texts of the legend. In the KOVANTA edition the card has no way on
 * to the statistics.
 */
import { StyleSheet, View } from 'react-native';
import type { ActivityShare } from '@/api/statistics/records';
import { KOVANTA } from '@/config/editions';
import { isWL } from '@/config/isWL';
import { useUnits } from '@/features/common/useUnits';
import { getPolarData } from '@/features/statistics/cardData';
import { strings } from '@/i18n/strings';
import { ReactNavigationActions } from '@/navigation/ReactNavigationActions';
import { RingChart } from '@/ui/charts/RingChart';
import { Text } from '@/ui/text/Text';
import { useTextScale } from '@/ui/text/useTextScale';
import { activityTexts, type MeStatistic } from '../meStatistics';
import { MeCard } from './MeCard';

const MOST_SHOWN = 5;

/** On less, it goes below the ring, where its names fit. */
const LEGEND_WIDTH = 190;

interface Props {
  activities: readonly ActivityShare[];
  statistic: MeStatistic;
}

/** What the member's training is made of. */
export function ActivityMixCard({ activities, statistic }: Props) {
  const unit = useUnits().distance;
  // Grows with the text size: at a scale of 1.5 the legend asks for 285 and so moves below the
  // ring sooner.
  const flexBasis = LEGEND_WIDTH * useTextScale();
  // The legend keeps this order, while the ring gets a copy sorted from the largest value down.
  // Without the copy, sort would reorder the legend too, as it works in place.
  const slices = getPolarData(activities, MOST_SHOWN);
  return (
    <MeCard
      title={strings('statistics.my_activities')}
      period={strings('home.profile.last_eight_weeks')}
      onMore={isWL(KOVANTA) ? undefined : () => ReactNavigationActions.statsScene({ initialTab: 0 })}
    >
      <View style={styles.body}>
        <RingChart slices={[...slices].sort((one, other) => other.value - one.value)} size={110} />
        <View style={[styles.legend, { flexBasis }]}>
          {slices.map((slice, index) => {
            // They are drawn as two texts so that a long name is cut short while the amount, which
            // does not shrink, stays whole.
            const { name, amount } = activityTexts(slice, statistic, unit);
            return (
              <View key={index} style={styles.entry}>
                <View style={[styles.dot, { backgroundColor: slice.color }]} />
                <Text numberOfLines={1} style={styles.name}>
                  {name}
                </Text>
                <Text numberOfLines={1} style={styles.amount}>{`\u00a0(${amount})`}</Text>
              </View>
            );
          })}
        </View>
      </View>
    </MeCard>
  );
}

const styles = StyleSheet.create({
  body: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', justifyContent: 'center', gap: 14 },
  legend: { flexGrow: 1, flexShrink: 1, gap: 10 },
  entry: { flexDirection: 'row', alignItems: 'center' },
  dot: { width: 12, height: 12, marginRight: 8, borderRadius: 6 },
  name: { flexShrink: 1 },
  amount: { flexShrink: 0 },
});
