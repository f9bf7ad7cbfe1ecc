import { useRef } from 'react';
import { Touchable, type TouchableProps } from '../buttons/Touchable';

/** Until the scrolling has ended, an iPhone looks for the finger where the control lay before. */
const RETENTION = { top: 1000, bottom: 1000 };
/** No finger slips so far in a press. */
const SWIPE = 30;

/** A control that a header carries along. So its presses reach far, and a swipe that begins on it must be told from one. */
export function HeaderTouchable({ onPress, ...rest }: TouchableProps) {
  const touch = useRef({ startY: 0, isSwipe: false });
  return (
    <Touchable
      {...rest}
      pressRetentionOffset={RETENTION}
      onPressIn={({ nativeEvent }) => {
        touch.current = { startY: nativeEvent.pageY, isSwipe: false };
      }}
      onPressMove={({ nativeEvent }) => {
        touch.current.isSwipe ||= Math.abs(nativeEvent.pageY - touch.current.startY) > SWIPE;
      }}
      onPress={() => {
        const { isSwipe } = touch.current;
        // A screen reader's press begins with no touch.
        touch.current.isSwipe = false;
        if (!isSwipe) onPress?.();
      }}
    />
  );
}
