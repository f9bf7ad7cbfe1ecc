/*
 * Draws the switch with which an item is boosted. It keeps no boosted state of its own: a press
 * only calls onPress, and the colour, picture and aria-checked follow once the caller passes a new
 * value.
 */
import { Animated, type ViewStyle } from 'react-native';
import { brand } from '@/config/style';
import { strings } from '@/i18n/strings';
import { Touchable } from '@/ui/buttons/Touchable';
import { useSwell } from '@/ui/motion/useSwell';
import { Picture } from '@/ui/Picture';
import { Text } from '@/ui/text/Text';

/**
 * Exported so that other buttons in a bar can take the same shape. With flexGrow, buttons side by
 * side divide the spare width among them.
 */
export const barButton: ViewStyle = {
  flexGrow: 1,
  minHeight: 46,
  flexDirection: 'row',
  alignItems: 'center',
  justifyContent: 'center',
  gap: 8,
  paddingHorizontal: 6,
};

export function BoostButton({ boosted, onPress }: { boosted: boolean; onPress: () => void }) {
  const midway = useSwell(boosted);
  const color = boosted ? brand.colors.boosted : brand.colors.text.dark;

  return (
    <Touchable
      label={strings('action_boost')}
      role="switch"
      aria-checked={boosted}
      hitSlop={5}
      onPress={onPress}
      style={barButton}
    >
      <Animated.View style={{ opacity: midway(0.5), transform: [{ scale: midway(1.5) }] }}>
        <Picture name={boosted ? 'boost_active' : 'boost_inactive'} size={20} color={color} />
      </Animated.View>
      <Text variant="h7" color={color}>
        {strings('action_boost')}
      </Text>
    </Touchable>
  );
}
