import { createContext, type ReactNode, use, useRef, useState } from 'react';
import {
  Animated,
  type GestureResponderEvent,
  Platform,
  ScrollView,
  type ScrollViewProps,
  type StyleProp,
  StyleSheet,
  View,
  type ViewStyle,
} from 'react-native';

const STARTS_AFTER = 10;
const CLOSES_AFTER = 80;

const TellPlace = createContext<(isAtTop: boolean) => void>(() => {});

/** For contents in a `SwipeDown`, to which a swipe belongs while they are scrolled. */
export function SwipedScrollView({ children, contentContainerStyle, ...props }: ScrollViewProps) {
  const tellPlace = use(TellPlace);
  return (
    <ScrollView
      bounces={false}
      scrollEventThrottle={32}
      onScroll={({ nativeEvent }) => tellPlace(nativeEvent.contentOffset.y <= 0)}
      {...props}
    >
      {/*
        An iPhone scrolls nothing while a view around it holds the touch, as `SwipeDown` would for a text. In a browser,
        the first press takes the focus from here, and with it the hold.
      */}
      <View onStartShouldSetResponder={() => Platform.OS !== 'web'} style={contentContainerStyle}>
        {children}
      </View>
    </ScrollView>
  );
}

interface Props {
  enabled?: boolean;
  onSwiped: () => void;
  style?: StyleProp<ViewStyle>;
  children: ReactNode;
}

/** Contents that follow a finger downwards, and go back unless they were pulled far enough. */
export function SwipeDown({ enabled = true, onSwiped, style, children }: Props) {
  const [isAtTop, setIsAtTop] = useState(true);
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
      onStartShouldSetResponder={() => enabled}
      onMoveShouldSetResponderCapture={(event) => enabled && isAtTop && pulled(event) > STARTS_AFTER}
      onResponderMove={(event) => {
        setDragging(true);
        offset.setValue(pulled(event));
      }}
      onResponderRelease={(event) => letGo(pulled(event))}
      onResponderTerminate={() => letGo(0)}
      style={[styles.frame, style, { transform: [{ translateY: offset }] }]}
    >
      {/* A row that moved along under the mouse would take the release for a click. */}
      <View style={[styles.frame, dragging && styles.inert]}>
        <TellPlace value={setIsAtTop}>{children}</TellPlace>
      </View>
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  frame: { flexShrink: 1, userSelect: 'none' },
  inert: { pointerEvents: 'none' },
});
