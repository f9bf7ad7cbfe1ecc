import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';

const PLACING =
  /^(margin.*|flex|flexGrow|flexShrink|flexBasis|alignSelf|(minW|maxW|w)idth|position|top|right|bottom|left|zIndex)$/;

/**
 * Parts a button's style in two. What places it goes on the touch area, so that percentages refer to the button's
 * parent and margins take no presses; the rest draws the face.
 */
export function splitPlacement(style: StyleProp<ViewStyle>): { placement: ViewStyle; face: ViewStyle } {
  const entries = Object.entries(StyleSheet.flatten(style));
  return {
    placement: Object.fromEntries(entries.filter(([key]) => PLACING.test(key))),
    face: Object.fromEntries(entries.filter(([key]) => !PLACING.test(key))),
  };
}
