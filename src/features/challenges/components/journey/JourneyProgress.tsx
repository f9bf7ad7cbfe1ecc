/*
 * Draws the names of the first and last stops with the percentage between them, and a bar below.
 */
import { StyleSheet, View } from 'react-native';
import type { Journey } from '@/api/challenges/statsRecords';
import { brand } from '@/config/style';
import { percentText } from '@/i18n/unitTexts';
import { clamp } from '@/lib/numbers';
import { ProgressBar } from '@/ui/charts/ProgressBar';
import { ScalingText } from '@/ui/text/ScalingText';
import { Text } from '@/ui/text/Text';

/** How far the company has come between the start and the destination. */
export function JourneyProgress({ journey }: { journey: Journey }) {
  // The figure is rounded but not limited, while the bar is held between 0 and 100. A percent of
  // 104.3 reads as 104 over a full bar. With no stops both names are left blank, and a single stop
  // stands at both ends.
  const { milestones, percent } = journey;
  return (
    <View style={styles.progress}>
      <View style={styles.names}>
        <ScalingText variant="smallLabel" numberOfLines={2} style={styles.name}>
          {milestones[0]?.name}
        </ScalingText>
        <Text variant="h4" color={brand.colors.highlight}>
          {percentText(Math.round(percent))}
        </Text>
        <ScalingText variant="smallLabel" numberOfLines={2} align="right" style={styles.name}>
          {milestones.at(-1)?.name}
        </ScalingText>
      </View>
      <ProgressBar percent={clamp(percent, 0, 100)} height={8} />
    </View>
  );
}

/**
 * The two names share the width left by the figure equally, which keeps it in the middle however
 * long they are.
 */
const styles = StyleSheet.create({
  progress: { gap: 8 },
  names: { flexDirection: 'row', alignItems: 'flex-end', gap: 8 },
  name: { flex: 1 },
});
