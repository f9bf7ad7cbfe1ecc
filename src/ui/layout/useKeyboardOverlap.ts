import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { Keyboard, type KeyboardEvent, Platform, type View } from 'react-native';
import { useSafeAreaFrame } from 'react-native-safe-area-context';

const onIos = Platform.OS === 'ios';
const moment = onIos ? 'Will' : 'Did';

/**
 * How much of a frame the keyboard covers. The frame may end above the window's edge, at a tab bar, so it is measured:
 * spread `frame` on its view.
 */
export function useKeyboardOverlap(enabled = true) {
  const ref = useRef<View>(null);
  const keyboard = useRef<KeyboardEvent>(undefined);
  const [covered, setCovered] = useState(0);
  const { height: fullHeight } = useSafeAreaFrame();

  function measure() {
    const event = keyboard.current;
    if (!event) return;
    const { height: keyboardHeight, screenY } = event.endCoordinates;
    ref.current?.measureInWindow((_x, y, _width, height) => {
      // An iPhone measures from the top of the sheet, which ends where the window does.
      const overlap = Math.max(0, y + height - (onIos ? fullHeight - keyboardHeight : screenY));
      if (overlap === covered) return;
      Keyboard.scheduleLayoutAnimation(event);
      setCovered(overlap);
    });
  }

  const onShown = useEffectEvent((event: KeyboardEvent) => {
    keyboard.current = event;
    measure();
  });
  useEffect(() => {
    if (!enabled) return;
    const shown = Keyboard.addListener(`keyboard${moment}Show`, (event) => onShown(event));
    const hidden = Keyboard.addListener(`keyboard${moment}Hide`, () => {
      keyboard.current = undefined;
      setCovered(0);
    });
    return () => {
      shown.remove();
      hidden.remove();
    };
  }, [enabled]);

  // Android's tab bar goes when the keyboard comes, and the frame then grows.
  return { frame: { ref, collapsable: false, onLayout: measure }, covered };
}
