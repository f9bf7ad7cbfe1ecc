import { StyleSheet, View } from 'react-native';
import { brand } from '@/config/style';
import { Avatar } from '@/ui/images/Avatar';
import { Picture } from '@/ui/Picture';
import { ScalingText } from '@/ui/text/ScalingText';

interface Props {
  uri: string | null;
  name: string;
  size: number;
  /** The count of the member's main streak. */
  streak?: number;
}

/** A member's picture, with a badge for as long as their main streak runs. */
export function StreakAvatar({ streak = 0, ...avatar }: Props) {
  return (
    <View style={styles.frame}>
      <Avatar {...avatar} />
      {streak > 0 ? (
        <View style={styles.badge}>
          <Picture name="small_fire" size={18} />
          <ScalingText variant="h6">{streak}</ScalingText>
        </View>
      ) : null}
    </View>
  );
}

const styles = StyleSheet.create({
  frame: { padding: 4, borderRadius: 1000, backgroundColor: brand.colors.white },
  badge: {
    ...brand.styles.shadow,
    position: 'absolute',
    right: -2,
    bottom: 2,
    height: 32,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 2,
    paddingHorizontal: 9,
    borderRadius: 16,
    backgroundColor: brand.colors.white,
  },
});
