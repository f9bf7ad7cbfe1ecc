/*
 * Draws one coach as a tile to tap, with the portrait, the name in at most two lines and a dot for
 * an unread message. The dot is repeated in words in the label, so that a screen reader announces
 * it too. The tile does no navigation itself but hands the coach to onPressItem.
 */
import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import type { CoachRecord } from '@/api/inbox/records';
import { displayName } from '@/features/common/displayName';
import { strings } from '@/i18n/strings';
import { Touchable } from '@/ui/buttons/Touchable';
import { Avatar } from '@/ui/images/Avatar';
import { Picture } from '@/ui/Picture';
import { Text } from '@/ui/text/Text';

/** Has room for a long name, and so more than the portrait needs. */
export const COACH_WIDTH = 100;
const PORTRAIT = 72;
/**
 * The free space on either side of the portrait: (100 - 72) / 2 = 14. The tile is moved left by
 * it, and the dot sits 14 + 2 = 16 from the tile's right edge, which is 2 inside the portrait's.
 */
const SIDE = (COACH_WIDTH - PORTRAIT) / 2;

interface Props {
  coach: CoachRecord;
  onPressItem?: (coach: CoachRecord) => void;
  style?: StyleProp<ViewStyle>;
}

export function CoachView({ coach, onPressItem, style }: Props) {
  const name = displayName(coach.user);
  return (
    <Touchable
      label={coach.unread_pm ? `${name}, ${strings('diary.unread_message')}` : name}
      onPress={() => onPressItem?.(coach)}
      style={[styles.tile, style]}
    >
      <Avatar uri={coach.user.image} name={name} size={PORTRAIT} />
      <Text variant="tabText" align="center" numberOfLines={2}>
        {name}
      </Text>
      {coach.unread_pm ? <Picture name="notice_dot" size={16} style={styles.dot} /> : null}
    </Touchable>
  );
}

const styles = StyleSheet.create({
  // The first portrait in a row stands under its heading.
  tile: { left: -SIDE, width: COACH_WIDTH, alignItems: 'center', gap: 6 },
  dot: { position: 'absolute', top: 2, right: SIDE + 2 },
});
