import { useEffect, useRef, useState } from 'react';
import { Keyboard, Platform, type View } from 'react-native';

/**
 * How much of a frame the keyboard covers. The frame may end above the window's edge, at a tab bar, so it is measured:
 * draw it with this `ref` and `collapsable={false}`.
 */
export function useKeyboardOverlap() {
  const frame = useRef<View>(null);
  const [covered, setCovered] = useState(0);

  useEffect(() => {
    const moment = Platform.OS === 'ios' ? 'Will' : 'Did';
    const shown = Keyboard.addListener(`keyboard${moment}Show`, (event) =>
      frame.current?.measureInWindow((_x, y, _width, height) => {
        Keyboard.scheduleLayoutAnimation(event);
        setCovered(Math.max(0, y + height - event.endCoordinates.screenY));
      }),
    );
    const hidden = Keyboard.addListener(`keyboard${moment}Hide`, () => setCovered(0));
    return () => {
      shown.remove();
      hidden.remove();
    };
  }, []);

  return { frame, covered };
}
