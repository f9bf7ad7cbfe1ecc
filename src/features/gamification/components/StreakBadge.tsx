import { StyleSheet, View } from 'react-native';
import { brand } from '@/config/style';
import { Picture } from '@/ui/Picture';
import { ScalingText } from '@/ui/text/ScalingText';

export type StreakIcon = 'streak' | 'streak_white';

/** For the pictures of bars, of profiles and of the member's own page. */
const sizes = {
  small: { height: 20, icon: 13, text: 'h9', right: -20, bottom: -8 },
  medium: { height: 26, icon: 15, text: 'h7', right: -16, bottom: -2 },
  large: { height: 32, icon: 18, text: 'h6', right: -19, bottom: -2 },
} as const;

interface Props {
  /** The member's count. Without one there is nothing to show. */
  streak?: number;
  icon?: StreakIcon;
  size: keyof typeof sizes;
  /** Stays at a count of 0, without the number. */
  showsZero?: boolean;
  /** At the left, where something else has the right corner. */
  left?: boolean;
}

/** Lies over the lower corner of a picture for as long as the streak runs. */
export function StreakBadge({ streak = -1, icon = 'streak_white', size, showsZero, left }: Props) {
  if (!(streak >= (showsZero ? 0 : 1))) return null;
  const { height, icon: iconSize, text, right, bottom } = sizes[size];
  const shape = { bottom, height, borderRadius: height / 2, paddingHorizontal: height / 4 };
  return (
    <View style={[styles.badge, shape, left ? { left: -height / 2 } : { right }]}>
      <Picture name={icon} size={iconSize} />
      {streak > 0 ? <ScalingText variant={text}>{streak}</ScalingText> : null}
    </View>
  );
}

const styles = StyleSheet.create({
  badge: {
    ...brand.styles.shadow,
    position: 'absolute',
    flexDirection: 'row',
    alignItems: 'center',
    gap: 2,
    backgroundColor: brand.colors.white,
  },
});
