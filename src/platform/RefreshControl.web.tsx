/*
 * Wraps the scroll view in a frame that watches for a pull and draws a spinner as far in as the
 * pull has come. Gesture and button both end in `refresh`, which does nothing while a refresh is
 * running.
 */
import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { ActivityIndicator, Pressable, StyleSheet, Text, View } from 'react-native';
import { PULL_TO_REFRESH, watchPull } from './pullGesture.web';
import type * as Phone from './RefreshControl';

/** Pull with a finger or the mouse. The keyboard gets a button, which shows while it has the focus. */
export const RefreshControl: typeof Phone.RefreshControl = (props) => {
  const { refreshing, onRefresh, color, label, progressViewOffset = 0, children, style } = props;
  const frame = useRef<View>(null);
  const [pull, setPull] = useState(0);
  const [focused, setFocused] = useState(false);
  const refresh = () => !refreshing && onRefresh();
  // Lets the watcher, attached once, still see the latest `refreshing` and `onRefresh`.
  const onPulled = useEffectEvent(refresh);

  // The scroll view keeps its own style; the frame only has to take the same room.
  const { flex, flexGrow = flex ?? 1, transform } = StyleSheet.flatten(style) ?? {};
  // A list flipped by scaleY begins at the bottom, so the spinner comes from there. The transform
  // may be text or an array, and stringify covers both.
  const turnedOver = JSON.stringify(transform ?? '').includes('scaleY');
  const edge = turnedOver ? 'bottom' : 'top';

  useEffect(
    () => watchPull(frame.current as unknown as HTMLElement, setPull, () => onPulled(), turnedOver),
    [turnedOver],
  );

  // During a refresh the spinner rests at the full distance with opacity 1; halfway through a pull
  // it has 0.5.
  const distance = refreshing ? PULL_TO_REFRESH : pull;
  return (
    <View ref={frame} style={[styles.frame, { flexGrow, flexBasis: flex ? 0 : 'auto' }]}>
      <Pressable
        role="button"
        onPress={refresh}
        onFocus={() => setFocused(true)}
        onBlur={() => setFocused(false)}
        style={[styles.badge, { top: progressViewOffset + 8 }, focused && !refreshing ? styles.button : styles.hidden]}
      >
        <Text style={{ color }}>{label}</Text>
      </Pressable>
      {children}
      {distance > 0 ? (
        <View
          style={[styles.badge, { [edge]: progressViewOffset + distance - 44, opacity: distance / PULL_TO_REFRESH }]}
        >
          <ActivityIndicator aria-label={label} color={color} animating={refreshing} hidesWhenStopped={false} />
        </View>
      ) : null}
    </View>
  );
};

/**
 * `hidden` uses opacity because an unmounted button could never receive the focus that reveals it.
 */
const styles = StyleSheet.create({
  frame: { flexShrink: 1, overflow: 'hidden' },
  badge: {
    position: 'absolute',
    zIndex: 1,
    alignSelf: 'center',
    padding: 9,
    borderRadius: 20,
    backgroundColor: '#fff',
    boxShadow: '0 2px 8px #0003',
    pointerEvents: 'none',
  },
  button: { paddingHorizontal: 16 },
  hidden: { opacity: 0 },
});
