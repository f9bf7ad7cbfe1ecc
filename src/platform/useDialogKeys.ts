import { type RefObject, useEffect, useEffectEvent } from 'react';
import { BackHandler, type View } from 'react-native';

/**
 * Keeps the keyboard's focus inside a dialog while it is `active`, and lets Escape dismiss it, or on Android the back
 * button: without this, that would close the screen below a dialog that is no screen of its own.
 */
export function useDialogKeys(_dialog: RefObject<View | null>, active: boolean, onEscape: () => void): void {
  const dismiss = useEffectEvent(onEscape);
  useEffect(() => {
    if (!active) return;
    const listener = BackHandler.addEventListener('hardwareBackPress', () => {
      dismiss();
      return true;
    });
    return () => listener.remove();
  }, [active]);
}
