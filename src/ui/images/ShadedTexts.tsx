import { LinearGradient } from 'expo-linear-gradient';
import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { brand } from '@/config/style';
import { withOpacity } from '@/lib/color';

const dark = (opacity: number) => withOpacity(brand.colors.dark_background, opacity);
/** White texts stand out by 4.5 to 1 on it, also over a white photo and in the editions whose dark is lightest. */
const FULL = 0.67;
/** Slowly at both ends, so that no line shows. */
const edge = [0, 0.04, 0.16, 0.35, 0.58, 0.79, 0.94, 1].map((share) => dark(share * FULL)) as [
  string,
  string,
  ...string[],
];

/** How far the dark begins above the texts' padding. */
const EDGE = 72;

/** White texts at the foot of a picture. It is dark behind them only, and its parent cuts what reaches over its edge. */
export const ShadedTexts = ({ style, children }: { style?: StyleProp<ViewStyle>; children: ReactNode }) => (
  <View style={[styles.texts, style]}>
    <LinearGradient colors={edge} style={styles.edge} />
    {children}
  </View>
);

const styles = StyleSheet.create({
  texts: { backgroundColor: dark(FULL), pointerEvents: 'box-none' },
  edge: { position: 'absolute', top: -EDGE, left: 0, right: 0, height: EDGE, pointerEvents: 'none' },
});
