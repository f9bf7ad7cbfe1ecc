/*
 * Draws one friend as a radio option with an avatar, a name and a mark for the current choice. The
 * row keeps no state: whoever renders it owns the choice, passes it in as `chosen` and learns of a
 * press through `onPress`.
 */
import { StyleSheet, View } from 'react-native';
import type { SocialUser } from '@/api/social/records';
import { brand } from '@/config/style';
import { displayName } from '@/features/common/displayName';
import { Touchable } from '@/ui/buttons/Touchable';
import { Avatar } from '@/ui/images/Avatar';
import { Picture } from '@/ui/Picture';
import { Text } from '@/ui/text/Text';

export function FriendRow({ friend, chosen, onPress }: { friend: SocialUser; chosen: boolean; onPress: () => void }) {
  // One name serves the spoken label, the avatar and the visible text, so they cannot drift apart.
  const name = displayName(friend);
  return (
    <Touchable
      role="radio"
      aria-checked={chosen}
      label={name}
      onPress={onPress}
      style={[styles.row, chosen && styles.chosen]}
    >
      <Avatar uri={friend.image} name={name} size={44} />
      <Text variant="subTitle" numberOfLines={1} style={styles.name}>
        {name}
      </Text>
      {chosen ? <Picture name="round_flag" size={24} /> : <View style={styles.ring} />}
    </Touchable>
  );
}

/**
 * The empty ring is 24 by 24, the same as the flag that replaces it, so the name keeps its width
 * when the choice changes.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 12, paddingHorizontal: 20, paddingVertical: 8 },
  chosen: { backgroundColor: brand.colors.tint },
  name: { flex: 1, textTransform: 'capitalize' },
  ring: { width: 24, height: 24, borderRadius: 12, borderWidth: 1.5, borderColor: '#C4C4C4' },
});
