import type { ReactNode } from 'react';
import { Platform, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { useKeyboardOverlap } from './useKeyboardOverlap';

interface Props {
  children: ReactNode;
  style?: StyleProp<ViewStyle>;
}

/**
 * Makes room for the keyboard under a page or a list that holds text fields. On iOS the scroll view inside does so by
 * itself, if it has `useKeyboardInsets`. React Native's `KeyboardAvoidingView` forgets the bars above it.
 */
export function KeyboardRoom({ children, style = styles.fill }: Props) {
  const { frame, covered } = useKeyboardOverlap(Platform.OS === 'android');
  return (
    <View {...frame} style={[style, { paddingBottom: covered }]}>
      {children}
    </View>
  );
}

const styles = StyleSheet.create({ fill: { flex: 1 } });
