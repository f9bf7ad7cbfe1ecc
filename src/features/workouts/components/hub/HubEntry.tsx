import { type ReactNode, useState } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import { brand } from '@/config/style';
import { strings } from '@/i18n/strings';
import { Touchable } from '@/ui/buttons/Touchable';
import { BottomMenu, type MenuItem } from '@/ui/sheets/BottomMenu';

export type EntryChoice = 'copy' | 'edit' | 'delete';

export interface EntryProps {
  title: string;
  image?: string;
  /** Seconds. */
  time?: number;
  showCopy?: boolean;
  isEditable?: boolean;
  onPress: () => void;
  /** Gets what was chosen in the menu that a long press opens. Without it there is no menu. */
  onLongPress?: (choice: EntryChoice) => void;
}

interface Props extends EntryProps {
  style?: StyleProp<ViewStyle>;
  children: ReactNode;
}

/** What a row and a card have in common: a tap opens the entry, and a long press its menu. */
export function HubEntry({ title, showCopy, isEditable, onPress, onLongPress, style, children }: Props) {
  const [menuShown, setMenuShown] = useState(false);
  const showMenu = onLongPress && (() => setMenuShown(true));
  const menu: MenuItem[] = [
    ...(showCopy ? [{ title: strings('workout.make_copy'), action: () => onLongPress?.('copy') }] : []),
    ...(isEditable ? [{ title: strings('notations.edit'), action: () => onLongPress?.('edit') }] : []),
    { title: strings('delete'), color: brand.colors.error, action: () => onLongPress?.('delete') },
  ];

  return (
    <>
      <Touchable
        label={title}
        pressedOpacity={0.7}
        onPress={onPress}
        onLongPress={showMenu}
        longPressLabel={strings('kit.menu')}
        style={style}
      >
        {children}
      </Touchable>
      <BottomMenu title={title} menu={menu} display={menuShown} onCloseCB={() => setMenuShown(false)} />
    </>
  );
}
