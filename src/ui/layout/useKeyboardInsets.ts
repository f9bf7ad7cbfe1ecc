import { createContext, use, useState, useSyncExternalStore } from 'react';
import { Keyboard } from 'react-native';
import { useIsInView } from '../lists/useReturn';

/** True in what makes room for the keyboard by itself. */
export const HasKeyboardRoom = createContext(false);

function followKeyboard(onChange: () => void): () => void {
  const hidden = Keyboard.addListener('keyboardDidHide', onChange);
  return () => hidden.remove();
}

/**
 * For a scroll view's `automaticallyAdjustKeyboardInsets`: iOS would also move one that lies beneath a popup. But it takes
 * room back only from who still adjusts as the keyboard goes, also on a page that was left while it was up.
 */
export function useKeyboardInsets(): boolean {
  const isInView = useIsInView();
  const isOpen = useSyncExternalStore(followKeyboard, () => Keyboard.isVisible());
  const [adjusts, setAdjusts] = useState(isInView);
  const isDue = isInView || (adjusts && isOpen);
  if (adjusts !== isDue) setAdjusts(isDue);
  return !use(HasKeyboardRoom) && isDue;
}
