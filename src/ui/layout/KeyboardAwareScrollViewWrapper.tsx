import type { ReactNode, Ref } from 'react';
import { Platform, ScrollView, type ScrollViewProps, StyleSheet, View } from 'react-native';
import { useKeyboardInsets } from './useKeyboardInsets';
import { useKeyboardOverlap } from './useKeyboardOverlap';

interface Props extends ScrollViewProps {
  /** Stays put under what scrolls. */
  footer?: ReactNode;
  ref?: Ref<ScrollView>;
}

/** The scroll view of forms: it keeps the focused field above the keyboard. */
export function KeyboardAwareScrollViewWrapper({ footer, ...props }: Props) {
  // iOS moves the content by itself. Android does so when the scroll view shrinks, which edge to edge is our job.
  const { frame, covered } = useKeyboardOverlap(Platform.OS === 'android');
  const automaticallyAdjustKeyboardInsets = useKeyboardInsets();
  return (
    <View {...frame} style={[styles.frame, { paddingBottom: covered }]}>
      <ScrollView {...{ automaticallyAdjustKeyboardInsets }} keyboardShouldPersistTaps="handled" {...props} />
      {footer}
    </View>
  );
}

const styles = StyleSheet.create({ frame: { flexGrow: 1, flexShrink: 1 } });
