/*
 * Shows a list of actions in a bottom sheet and reports each closing once. A row, Cancel, the
 * sheet's own request to close and the owner clearing display all lead to the same function, which
 * a ref lets through once per opening. The menu hides itself at once through its own state,
 * without waiting for the owner to clear display.
 */
import { Fragment, useEffect, useEffectEvent, useRef, useState } from 'react';
import { ScrollView, StyleSheet } from 'react-native';
import { brand } from '@/config/style';
import { strings } from '@/i18n/strings';
import { Touchable } from '../buttons/Touchable';
import { Hairline } from '../layout/Hairline';
import { Text } from '../text/Text';
import { BottomSheet } from './BottomSheet';

export interface MenuItem {
  title: string;
  action: () => void;
  color?: string;
}

interface Props {
  menu?: readonly MenuItem[];
  display?: boolean;
  title?: string;
  displayCancel?: boolean;
  /** Called once at every closing, after the chosen action. The owner clears `display` here. */
  onCloseCB?: () => void;
}

/** The app's action sheet. */
export function BottomMenu({ menu = [], display = false, title, displayCancel = true, onCloseCB }: Props) {
  const [dismissed, setDismissed] = useState(false);
  // Once the owner has cleared display, the dismissal is forgotten; otherwise the next opening
  // would stay hidden.
  if (dismissed && !display) setDismissed(false);
  // State alone would let two presses through before the next drawing.
  const open = useRef(false);

  // The ref is cleared before anything is called, so a second press, or a callback that leads back
  // here, returns at the first line. The action runs before the owner hears of the closing.
  const close = (action?: () => void) => {
    if (!open.current) return;
    open.current = false;
    setDismissed(true);
    action?.();
    onCloseCB?.();
  };
  // An effect event sees the newest onCloseCB without being a dependency, so a new callback does
  // not rerun the effect.
  const closedByOwner = useEffectEvent(() => close());
  // When display is cleared after a press, the ref is already false and nothing is reported again.
  // The same check keeps a menu that is first drawn closed silent.
  useEffect(() => {
    if (display) open.current = true;
    else closedByOwner();
  }, [display]);

  if (menu.length === 0) return null;
  return (
    <BottomSheet visible={display && !dismissed} onClose={close} title={title} label={strings('kit.menu')}>
      {title ? <Hairline /> : null}
      <ScrollView bounces={false} contentContainerStyle={!displayCancel && styles.withoutCancel}>
        {menu.map((item, index) => (
          <Fragment key={`${item.title}_${index}`}>
            {index > 0 ? <Hairline /> : null}
            <Touchable label={item.title} onPress={() => close(item.action)} style={styles.row}>
              <Text size={16} align="center" color={item.color ?? brand.colors.menu}>
                {item.title}
              </Text>
            </Touchable>
          </Fragment>
        ))}
      </ScrollView>
      {displayCancel ? (
        <>
          <Hairline />
          <Touchable label={strings('cancel')} onPress={close} style={styles.row}>
            <Text variant="header" size={16} align="center" color={brand.colors.menu}>
              {strings('cancel')}
            </Text>
          </Touchable>
        </>
      ) : null}
    </BottomSheet>
  );
}

const styles = StyleSheet.create({
  row: { minHeight: 50, justifyContent: 'center', paddingHorizontal: 20, paddingVertical: 8 },
  withoutCancel: { paddingBottom: 20 },
});
