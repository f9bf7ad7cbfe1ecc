/*
 * Draws one dot for each step of a sequence, the current one in the active colour and the others
 * in a fainter shade of it. Screen readers get the whole row as one image with a label.
 */
import { StyleSheet, View } from 'react-native';
import { brand } from '@/config/style';
import { strings } from '@/i18n/strings';
import { withOpacity } from '@/lib/color';

interface Props {
  /** Counts from 1. */
  step: number;
  totalSteps: number;
  /** By default `primary`. */
  activeColor?: string;
  /** Between the dots. */
  gap?: number;
}

export function Progress({ step, totalSteps, activeColor = brand.colors.primary, gap = 20 }: Props) {
  const idle = withOpacity(activeColor, 0.3);
  // Numbered from 1 like `step`: a `totalSteps` of 3 gives 1, 2 and 3, so a `step` of 0 or 4
  // lights no dot.
  const dots = Array.from({ length: totalSteps }, (_, index) => index + 1);
  return (
    <View
      accessible
      role="img"
      aria-label={strings('onboarding.steps', { step, steps: totalSteps })}
      style={[styles.row, { gap }]}
    >
      {dots.map((dot) => (
        <View key={dot} style={[styles.dot, { backgroundColor: dot === step ? activeColor : idle }]} />
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', justifyContent: 'center', marginVertical: 15 },
  dot: { width: 10, height: 10, borderRadius: 5 },
});
