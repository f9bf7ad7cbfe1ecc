/*
 * Draws one person as a row: a pressable part with picture and name, then an optional control,
 * then an optional menu button. The display name is worked out once and serves the picture, the
 * spoken labels and the name renderer alike. Only whether the menu is open is kept here; what the
 * entries do comes from the caller.
 */
import { type ReactNode, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import type { SocialUser } from '@/api/social/records';
import { displayName } from '@/features/common/displayName';
import { strings } from '@/i18n/strings';
import { IconButton } from '@/ui/buttons/IconButton';
import { Touchable } from '@/ui/buttons/Touchable';
import { Avatar } from '@/ui/images/Avatar';
import { BottomMenu, type MenuItem } from '@/ui/sheets/BottomMenu';
import { Text } from '@/ui/text/Text';

interface Props {
  user: SocialUser;
  onPress: () => void;
  /** Draws what stands beside the picture, in place of the bare name. */
  renderNameFn?: (name: string) => ReactNode;
  /**
   * Leaving it out drops the button and the sheet. An empty array still counts as given and draws
   * both.
   */
  menuOptions?: readonly MenuItem[];
  /** A control at the end of the row. */
  right?: ReactNode;
}

/**
 * Stands outside the component because it is the default for renderNameFn and needs nothing but
 * the name. Long names are cut after two lines.
 */
const plainName = (name: string) => (
  <Text variant="large_body" numberOfLines={2}>
    {name}
  </Text>
);

/** A member's row in a list. */
export function UserView({ user, onPress, renderNameFn = plainName, menuOptions, right }: Props) {
  const [displayMenu, setDisplayMenu] = useState(false);
  // The menu button's label carries this name too, so that a screen reader can tell the buttons of
  // different rows apart.
  const name = displayName(user);
  return (
    <View style={styles.row}>
      <Touchable label={name} onPress={onPress} style={styles.member}>
        <Avatar uri={user.image} name={name} size={50} />
        <View style={styles.name}>{renderNameFn(name)}</View>
      </Touchable>
      {right}
      {menuOptions ? (
        <>
          <IconButton
            label={`${strings('kit.more')}: ${name}`}
            icon="title_bar_menu"
            size={20}
            iconStyle={styles.menuIcon}
            onPress={() => setDisplayMenu(true)}
          />
          <BottomMenu menu={menuOptions} display={displayMenu} onCloseCB={() => setDisplayMenu(false)} />
        </>
      ) : null}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center' },
  member: { flex: 1, flexDirection: 'row', alignItems: 'center', gap: 14, paddingHorizontal: 16, paddingVertical: 8 },
  name: { flex: 1 },
  menuIcon: { transform: [{ rotate: '90deg' }] },
});
