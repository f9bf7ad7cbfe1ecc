import { LinearGradient } from 'expo-linear-gradient';
import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { brand } from '@/config/style';
import { withOpacity } from '@/lib/color';

const dark = (...opacities: [number, number, ...number[]]) =>
  opacities.map((opacity) => withOpacity(brand.colors.dark_background, opacity)) as [string, string, ...string[]];
const edge = dark(0, 0.06, 0.22, 0.42, 0.5);
const ground = dark(0.5, 0.7);

/** How far the dark begins above the texts' padding, and is full below it. */
const EDGE = 24;

/** White texts at the foot of a picture. It is dark behind them only, and its parent cuts what reaches over its edge. */
export const ShadedTexts = ({ style, children }: { style?: StyleProp<ViewStyle>; children: ReactNode }) => (
  <View style={[styles.texts, style]}>
    <LinearGradient colors={edge} style={styles.edge} />
    <LinearGradient colors={ground} style={styles.ground} />
    {children}
  </View>
);

const styles = StyleSheet.create({
  texts: { pointerEvents: 'box-none' },
  edge: { position: 'absolute', top: -EDGE, left: 0, right: 0, height: 2 * EDGE, pointerEvents: 'none' },
  ground: { ...StyleSheet.absoluteFill, top: EDGE, pointerEvents: 'none' },
});
