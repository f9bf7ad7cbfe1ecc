import { StyleSheet, View } from 'react-native';
import { strings } from '@/i18n/strings';

interface Props {
  /** Counts from 1. */
  step: number;
  totalSteps: number;
  activeColor?: string;
  idleColor?: string;
  /** Between the dots. */
  gap?: number;
}

export function Progress({ step, totalSteps, activeColor = '#EE6D69', idleColor = '#ffd1d1', gap = 20 }: Props) {
  const dots = Array.from({ length: totalSteps }, (_, index) => index + 1);
  return (
    <View
      accessible
      role="img"
      aria-label={strings('onboarding.steps', { step, steps: totalSteps })}
      style={[styles.row, { gap }]}
    >
      {dots.map((dot) => (
        <View key={dot} style={[styles.dot, { backgroundColor: dot === step ? activeColor : idleColor }]} />
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', justifyContent: 'center', marginVertical: 15 },
  dot: { width: 10, height: 10, borderRadius: 5 },
});
