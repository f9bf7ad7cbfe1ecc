/*
 * Turns the progress of a mission into a bar and a sentence, both from missionProgress, so that
 * they cannot disagree.
 */
import { StyleSheet, View } from 'react-native';
import type { MissionRecord } from '@/api/gamification/missions';
import { brand } from '@/config/style';
import { strings } from '@/i18n/strings';
import { Text } from '@/ui/text/Text';
import { missionProgress } from '../../missions';
import { AchievementBar } from '../AchievementBar';

/**
 * Exported for the label of MissionCard, which thus says the same as the text below the bar.
 */
export const progressText = (mission: MissionRecord | undefined): string =>
  strings('gamification.progress_of_total', missionProgress(mission));

/** How many of the objectives are reached, as a bar and in words. */
export function MissionProgress({ mission }: { mission: MissionRecord | undefined }) {
  const { progress, total } = missionProgress(mission);
  // 3 of 4 gives 75. A total of 0 gives 0, as the division would make NaN.
  return (
    <View style={styles.progress}>
      <AchievementBar percent={total ? (100 * progress) / total : 0} wide />
      <Text variant="smallBody" color={brand.colors.light_text}>
        {progressText(mission)}
      </Text>
    </View>
  );
}

const styles = StyleSheet.create({ progress: { alignSelf: 'stretch', gap: 6 } });
