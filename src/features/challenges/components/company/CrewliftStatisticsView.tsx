/*
 * Shows the member's current week against the weekly goal, then the chart of their weeks and the
 * number of goals reached. Everything is read from the statistics passed in, and the full
 * challenge record is there only for the toplist that the position opens. The chart appears once
 * there is at least one week to draw.
 */
import { StyleSheet, View } from 'react-native';
import type { ChallengeRecord } from '@/api/challenges/records';
import type { ChallengeStats } from '@/api/challenges/statsRecords';
import { brand } from '@/config/style';
import { strings } from '@/i18n/strings';
import { amountText, percentText } from '@/i18n/unitTexts';
import { clamp } from '@/lib/numbers';
import { ReactNavigationActions } from '@/navigation/ReactNavigationActions';
import { RingChart } from '@/ui/charts/RingChart';
import { Card } from '@/ui/layout/Card';
import { Hairline } from '@/ui/layout/Hairline';
import { ScalingText } from '@/ui/text/ScalingText';
import { Text } from '@/ui/text/Text';
import { leftOf } from '../../standings';
import { GoalsReached } from './GoalsReached';
import { ValueColumn } from './ValueColumn';
import { WeekChart } from './WeekChart';

interface Props {
  challenge: ChallengeRecord;
  /**
   * Handed in apart from the challenge, so that the caller has already made sure that there are
   * statistics.
   */
  stats: ChallengeStats;
  /** Of the tallest bar. */
  graphHeight: number;
}

/** The member's own week, and all their weeks so far. */
export function CrewliftStatisticsView({ challenge, stats, graphHeight }: Props) {
  const { weekly_goal: goal, result_unit: unit, my_result: mine } = stats;
  // Without a current week, result and percent count as 0 but week stays undefined. The heading
  // then speaks of week 1, while the foot counts out of 0.
  const { week, result = 0, percent = 0 } = mine.current_week ?? {};
  // Takes the whole record along, because the toplist is opened for this challenge and set to
  // individuals.
  const openToplist = () =>
    ReactNavigationActions.challengeToplist({
      type: 'individual',
      title: strings('challenges.individual_tab'),
      challenge,
    });

  // The ring cannot be more than full, but its text tells the real share: 130 percent fills it to
  // 100 and still reads as 130. A position of 0 is treated like a missing one and passed on as
  // null.
  return (
    <Card style={styles.card}>
      <View style={styles.row}>
        <RingChart
          size={56}
          thickness={6}
          total={100}
          slices={[{ value: clamp(percent, 0, 100), color: brand.colors.highlight }]}
        >
          <ScalingText variant="h9" size={12}>
            {percentText(Math.round(percent))}
          </ScalingText>
        </RingChart>
        <View style={styles.goal}>
          <Text variant="h5">{strings('challenges.my_weekly_goal', { week: week ?? 1 })}</Text>
          <Text>{amountText(goal, unit)}</Text>
        </View>
      </View>
      <View style={styles.row}>
        <ValueColumn label={strings('challenges.done')} value={amountText(result)} unit={unit} />
        <ValueColumn label={strings('challenges.to_go')} value={amountText(leftOf(goal, result))} unit={unit} />
        <ValueColumn
          label={strings('challenges.position')}
          value={amountText(mine.position || null)}
          onPress={openToplist}
        />
      </View>
      {mine.weeks.length > 0 ? (
        <>
          <Hairline />
          <WeekChart stats={stats} graphHeight={graphHeight} />
        </>
      ) : null}
      <GoalsReached
        text={strings('challenges.personal_completed_weekly_goals')}
        count={`${mine.achieved_week_goals}/${week ?? 0}`}
      />
    </Card>
  );
}

const styles = StyleSheet.create({
  card: { gap: 16 },
  row: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  goal: { flex: 1, gap: 2 },
});
