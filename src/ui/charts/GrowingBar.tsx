import { LinearGradient } from 'expo-linear-gradient';
import { Animated, type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { style as brand } from '@/config/style';
import { useGrowth } from './useGrowth';

interface Props {
  height: number;
  /** The tallest bar's height. The gradient is that tall in every bar, so a low one shows only its foot. */
  fullHeight: number;
  /** Its place in the row: the bars grow one after the other. */
  order: number;
  style?: StyleProp<ViewStyle>;
}

export function GrowingBar({ height, fullHeight, order, style }: Props) {
  const grown = useGrowth(height, order);
  const { start, end } = brand.colors.gradients.stats;
  return (
    <Animated.View style={[styles.bar, style, { height: grown }]}>
      <LinearGradient colors={[start, end]} style={{ height: fullHeight, flexShrink: 0 }} />
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  bar: { justifyContent: 'flex-end', borderRadius: 4, overflow: 'hidden' },
});
