/*
 * Draws a round boost button that is announced as a switch, with its state given by the caller. It
 * keeps no boost state itself; a press only calls `onPress`.
 */
import { Animated, StyleSheet } from 'react-native';
import { brand } from '@/config/style';
import { strings } from '@/i18n/strings';
import { Touchable } from '@/ui/buttons/Touchable';
import { useSwell } from '@/ui/motion/useSwell';
import { Picture } from '@/ui/Picture';

const { primary, white } = brand.colors;

export function RoundBoostButton({ isActive, onPress }: { isActive: boolean; onPress: () => void }) {
  // One swell drives both layers, the disc's scale with 1.5 and the icon's opacity with 0.5, so
  // they move together.
  const midway = useSwell(isActive);
  return (
    <Touchable
      role="switch"
      label={strings('action_boost')}
      aria-checked={isActive}
      onPress={onPress}
      pressedOpacity={1}
    >
      <Animated.View
        style={[styles.disc, { backgroundColor: isActive ? primary : white, transform: [{ scale: midway(1.5) }] }]}
      >
        <Animated.View style={{ opacity: midway(0.5) }}>
          <Picture name="boost_icon" size={22} color={isActive ? white : primary} />
        </Animated.View>
      </Animated.View>
    </Touchable>
  );
}

/**
 * The radius of 24 is half of the 48 side, which makes the square a circle.
 */
const styles = StyleSheet.create({
  disc: {
    width: 48,
    height: 48,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 24,
    borderWidth: 1.5,
    borderColor: primary,
  },
});
