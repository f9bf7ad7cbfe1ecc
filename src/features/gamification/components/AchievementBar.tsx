import { StyleSheet, View } from 'react-native';
import { brand } from '@/config/style';
import { withOpacity } from '@/lib/color';

/** How far the member has come with an achievement. It only draws: write the percentage beside it. */
export function AchievementBar({ percent, wide }: { percent: number; wide?: boolean }) {
  return (
    <View style={[styles.track, wide && styles.wide]}>
      <View style={[styles.done, { width: `${percent}%` }]} />
    </View>
  );
}

const { highlight } = brand.colors;

const styles = StyleSheet.create({
  track: { width: '60%', height: 8, borderRadius: 4, overflow: 'hidden', backgroundColor: withOpacity(highlight, 0.2) },
  wide: { width: '100%' },
  done: { flex: 1, borderRadius: 4, backgroundColor: highlight },
});
