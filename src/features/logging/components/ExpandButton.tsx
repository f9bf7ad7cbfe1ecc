/*
 * Draws a button with an arrow that turns as `expanded` changes, and animates the layout that
 * changes with the press. The owner holds `expanded` and flips it in `onPress`.
 */
import { Animated, LayoutAnimation, type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { brand } from '@/config/style';
import { Touchable } from '@/ui/buttons/Touchable';
import { useReducedMotion } from '@/ui/motion/useReducedMotion';
import { useToggleProgress } from '@/ui/motion/useToggleProgress';
import { Picture } from '@/ui/Picture';
import { Text } from '@/ui/text/Text';

interface Props {
  label: string;
  /**
   * Without it the label is not drawn, but it still names the button for screen readers.
   */
  showLabel?: boolean;
  expanded: boolean;
  onPress: () => void;
  style?: StyleProp<ViewStyle>;
}

/** An arrow that turns over, for a part of the screen that folds out. */
export function ExpandButton({ label, showLabel, expanded, onPress, style }: Props) {
  const reducedMotion = useReducedMotion();
  // Turns about the horizontal axis: a progress of 0.5 gives 90 degrees, with the arrow edge-on,
  // and 1 leaves it upside down.
  const rotateX = useToggleProgress(expanded, 300).interpolate({ inputRange: [0, 1], outputRange: ['0deg', '180deg'] });
  const toggle = () => {
    // Applies to the next layout only, so it has to be set before `onPress` changes the state.
    // With reduced motion the part appears at once.
    if (!reducedMotion) LayoutAnimation.configureNext(LayoutAnimation.create(200, 'easeInEaseOut', 'opacity'));
    onPress();
  };

  return (
    <Touchable label={label} aria-expanded={expanded} onPress={toggle} style={[styles.button, style]}>
      {showLabel ? (
        <Text variant="subTitle" color={brand.colors.primary}>
          {label}
        </Text>
      ) : null}
      <Animated.View style={[styles.disc, { transform: [{ rotateX }] }]}>
        <Picture name="down_arrow" size={18} color={brand.colors.primary} />
      </Animated.View>
    </Touchable>
  );
}

const styles = StyleSheet.create({
  button: { minWidth: 44, minHeight: 44, flexDirection: 'row', alignItems: 'center', justifyContent: 'center', gap: 8 },
  disc: { padding: 4, borderRadius: 13, backgroundColor: brand.colors.tint },
});
