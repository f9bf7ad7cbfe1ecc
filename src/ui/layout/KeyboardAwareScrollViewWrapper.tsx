/*
 * Wraps a scroll view and an optional footer in `KeyboardRoom`, so that both share the space it
 * leaves. The footer is a sibling of the scroll view.
 */
import type { ReactNode, Ref } from 'react';
import { ScrollView, type ScrollViewProps, StyleSheet } from 'react-native';
import { KeyboardRoom } from './KeyboardRoom';
import { useKeyboardInsets } from './useKeyboardInsets';
import { useRoomAtFoot } from './useRoomAtFoot';

interface Props extends ScrollViewProps {
  /** Stays put under what scrolls. */
  footer?: ReactNode;
  ref?: Ref<ScrollView>;
}

/** The scroll view of forms: it keeps the focused field above the keyboard. */
export function KeyboardAwareScrollViewWrapper({ footer, ...props }: Props) {
  const automaticallyAdjustKeyboardInsets = useKeyboardInsets();
  // The caller's style goes through this hook, and the result is spread after `props` so that the
  // raw style cannot replace it. The settings before `props` can be overridden.
  const contentContainerStyle = useRoomAtFoot(props.contentContainerStyle, !footer);
  return (
    <KeyboardRoom style={styles.frame}>
      <ScrollView
        {...{ automaticallyAdjustKeyboardInsets }}
        keyboardShouldPersistTaps="handled"
        {...props}
        {...{ contentContainerStyle }}
      />
      {footer}
    </KeyboardRoom>
  );
}

const styles = StyleSheet.create({ frame: { flexGrow: 1, flexShrink: 1 } });
