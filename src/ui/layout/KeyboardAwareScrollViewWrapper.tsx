import { type ReactNode, type Ref, useEffect, useRef, useState } from 'react';
import { Keyboard, Platform, ScrollView, type ScrollViewProps, StyleSheet, View } from 'react-native';

interface Props extends ScrollViewProps {
  /** Stays put under what scrolls. */
  footer?: ReactNode;
  ref?: Ref<ScrollView>;
}

/** The scroll view of forms: it keeps the focused field above the keyboard. */
export function KeyboardAwareScrollViewWrapper({ footer, ...props }: Props) {
  const frame = useRef<View>(null);
  const [covered, setCovered] = useState(0);

  // iOS moves the content by itself. Android does so when the scroll view shrinks, which edge to edge is our job.
  useEffect(() => {
    if (Platform.OS !== 'android') return;
    const shown = Keyboard.addListener('keyboardDidShow', ({ endCoordinates }) =>
      frame.current?.measureInWindow((_x, y, _width, height) =>
        setCovered(Math.max(0, y + height - endCoordinates.screenY)),
      ),
    );
    const hidden = Keyboard.addListener('keyboardDidHide', () => setCovered(0));
    return () => {
      shown.remove();
      hidden.remove();
    };
  }, []);

  return (
    <View ref={frame} collapsable={false} style={[styles.frame, { paddingBottom: covered }]}>
      <ScrollView automaticallyAdjustKeyboardInsets keyboardShouldPersistTaps="handled" {...props} />
      {footer}
    </View>
  );
}

const styles = StyleSheet.create({ frame: { flexGrow: 1, flexShrink: 1 } });
