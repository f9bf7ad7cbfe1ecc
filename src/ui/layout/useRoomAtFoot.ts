import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

/** The style of contents that scroll down to the screen's edge, and whose end must be clear of the system's bar. */
export function useRoomAtFoot(style: StyleProp<ViewStyle>, reachesFoot = true): ViewStyle {
  const { bottom } = useSafeAreaInsets();
  const own = StyleSheet.flatten(style) ?? {};
  if (!reachesFoot || !bottom) return own;
  const { paddingVertical = own.padding, paddingBottom = paddingVertical } = own;
  return { ...own, paddingBottom: Number(paddingBottom ?? 0) + bottom };
}
