import { type ReactNode, useRef, useState } from 'react';
import { Animated, type GestureResponderEvent, StyleSheet, View } from 'react-native';

const STARTS_AFTER = 10;
const CLOSES_AFTER = 80;

interface Props {
  /** False while the contents are scrolled, when a swipe belongs to them. */
  enabled: boolean;
  onSwiped: () => void;
  children: ReactNode;
}

/** Contents that follow a finger downwards, and go back unless they were pulled far enough. */
export function SwipeDown({ enabled, onSwiped, children }: Props) {
  const [offset] = useState(() => new Animated.Value(0));
  const [dragging, setDragging] = useState(false);
  const startY = useRef(0);
  const pulled = ({ nativeEvent }: GestureResponderEvent) => Math.max(0, nativeEvent.pageY - startY.current);

  const noteStart = ({ nativeEvent }: GestureResponderEvent) => {
    startY.current = nativeEvent.pageY;
    return false;
  };
  const letGo = (distance: number) => {
    setDragging(false);
    if (distance > CLOSES_AFTER) onSwiped();
    else Animated.spring(offset, { toValue: 0, bounciness: 0, useNativeDriver: false }).start();
  };

  return (
    <Animated.View
      onStartShouldSetResponderCapture={noteStart}
      // Claims what no control does: inside a modal, moves are only reported once somebody holds the touch.
      onStartShouldSetResponder={() => true}
      onMoveShouldSetResponderCapture={(event) => enabled && pulled(event) > STARTS_AFTER}
      onResponderMove={(event) => {
        setDragging(true);
        offset.setValue(pulled(event));
      }}
      onResponderRelease={(event) => letGo(pulled(event))}
      onResponderTerminate={() => letGo(0)}
      style={[styles.frame, { transform: [{ translateY: offset }] }]}
    >
      {/* A row that moved along under the mouse would take the release for a click. */}
      <View style={[styles.frame, dragging && styles.inert]}>{children}</View>
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  frame: { flexShrink: 1, userSelect: 'none' },
  inert: { pointerEvents: 'none' },
});
