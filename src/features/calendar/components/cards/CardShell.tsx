import { type ReactNode, useState } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import { joinTexts } from '@/lib/text';
import { Touchable } from '@/ui/buttons/Touchable';
import { BottomMenu, type MenuItem } from '@/ui/sheets/BottomMenu';

interface Props {
  /** All that the card says, for a screen reader. */
  texts: readonly (string | false | undefined)[];
  onPress: () => void;
  menu: readonly MenuItem[];
  style: StyleProp<ViewStyle>;
  children: ReactNode;
}

/** What every card of the diary does: a tap opens its entry, and a long press its menu. */
export function CardShell({ texts, onPress, menu, style, children }: Props) {
  const [displayMenu, setDisplayMenu] = useState(false);
  return (
    <>
      <Touchable
        label={joinTexts(texts)}
        onPress={onPress}
        onLongPress={() => setDisplayMenu(true)}
        pressedOpacity={0.7}
        style={style}
      >
        {children}
      </Touchable>
      <BottomMenu menu={menu} display={displayMenu} onCloseCB={() => setDisplayMenu(false)} />
    </>
  );
}
