/*
 * Draws a ring with a fill inside it, scaled by the progress of `active`. The fill is sized from
 * the ring's final style, so an owner who resizes the ring resizes both.
 */
import { Animated, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { brand } from '@/config/style';
import { useToggleProgress } from '../motion/useToggleProgress';

export interface CircleLook {
  circleStyle?: StyleProp<ViewStyle>;
  /** Of the fill. */
  activeCircleStyle?: StyleProp<ViewStyle>;
}

const SIZE = 22;
/**
 * Leaves 4 on each side, border included: a ring of 22 gets a fill of 14. A size that is no
 * number, such as '50%', counts as 22.
 */
const fillOf = (side: unknown) => (typeof side === 'number' ? side : SIZE) - 8;

/** A radio dot whose fill grows and shrinks. It only draws: put it in a `Touchable` with a role. */
export function Circle({ active = false, circleStyle, activeCircleStyle }: CircleLook & { active?: boolean }) {
  // Stands last in the fill's styles, so a `transform` in `activeCircleStyle` cannot replace it.
  const scale = useToggleProgress(active);
  const ring = StyleSheet.flatten([styles.ring, circleStyle]);
  const size = { width: fillOf(ring.width), height: fillOf(ring.height) };
  return (
    <View style={ring}>
      <Animated.View style={[styles.fill, size, activeCircleStyle, { transform: [{ scale }] }]} />
    </View>
  );
}

const styles = StyleSheet.create({
  ring: {
    width: SIZE,
    height: SIZE,
    marginRight: 10,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 20,
    borderWidth: 0.8,
    borderColor: brand.colors.text.dark,
  },
  fill: { borderRadius: 20, backgroundColor: brand.colors.highlight },
});
