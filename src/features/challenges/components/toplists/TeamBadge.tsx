/*
 * Draws initials in capitals on a round disc, with the text at 0.36 of the disc's size, which is
 * 18 for the default of 50.
 */
import { StyleSheet, View } from 'react-native';
import { brand } from '@/config/style';
import { textOf } from '@/lib/text';
import { ScalingText } from '@/ui/text/ScalingText';

interface Props {
  team: { color?: string | null; initials?: string | null };
  size?: number;
}

/** The initials of a team or a division on its colour. Decoration: write the name beside it. */
export function TeamBadge({ team, size = 50 }: Props) {
  const color = textOf(team.color);
  const disc = { width: size, height: size, borderRadius: size / 2 };
  // Only `#` with 3 to 8 hex digits is taken as a colour. For "#f80" the style overrides the
  // highlight colour; for "red" the entry is `false`, which React Native skips, so the highlight
  // stays.
  return (
    <View aria-hidden style={[styles.badge, disc, /^#[\da-f]{3,8}$/i.test(color) && { backgroundColor: color }]}>
      <ScalingText variant="header" size={size * 0.36} color="white" numberOfLines={1}>
        {textOf(team.initials).toUpperCase()}
      </ScalingText>
    </View>
  );
}

const styles = StyleSheet.create({
  badge: { alignItems: 'center', justifyContent: 'center', backgroundColor: brand.colors.highlight },
});
