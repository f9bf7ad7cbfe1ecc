/*
 * Draws one member as a row that acts as a checkbox. The row keeps no state: the parent passes
 * `selected` in and must change it when `onPress` is called.
 */
import { StyleSheet } from 'react-native';
import type { SocialUser } from '@/api/social/records';
import { brand } from '@/config/style';
import { displayName } from '@/features/common/displayName';
import { Touchable } from '@/ui/buttons/Touchable';
import { CheckMark } from '@/ui/fields/Checkbox';
import { Avatar } from '@/ui/images/Avatar';
import { Text } from '@/ui/text/Text';

interface Props {
  user: SocialUser;
  selected: boolean;
  onPress: () => void;
}

/** A member who can be chosen among others. */
export function SelectUserView({ user, selected, onPress }: Props) {
  // One name serves the spoken label, the avatar and the visible text, so they cannot differ.
  const name = displayName(user);
  return (
    <Touchable role="checkbox" label={name} aria-checked={selected} onPress={onPress} style={styles.row}>
      <Avatar uri={user.image} name={name} size={50} />
      <Text variant="large_body" numberOfLines={2} style={styles.name}>
        {name}
      </Text>
      {selected ? <CheckMark round checked size={30} color={brand.colors.green} /> : null}
    </Touchable>
  );
}

/**
 * The name takes all the width that is left, which keeps the check mark at the right edge.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 14, paddingHorizontal: 16, paddingVertical: 8 },
  name: { flex: 1 },
});
