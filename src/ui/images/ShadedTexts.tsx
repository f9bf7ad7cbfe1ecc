import { LinearGradient } from 'expo-linear-gradient';
import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';

/** White texts at the foot of a picture. It is dark behind them only, and its parent cuts what reaches over its edge. */
export const ShadedTexts = ({ style, children }: { style?: StyleProp<ViewStyle>; children: ReactNode }) => (
  <View style={[styles.texts, style]}>
    <LinearGradient
      colors={['#00000000', '#00000026', '#00000080', '#000000A6']}
      locations={[0, 0.14, 0.34, 1]}
      style={styles.shade}
    />
    {children}
  </View>
);

const styles = StyleSheet.create({
  texts: { pointerEvents: 'box-none' },
  shade: { ...StyleSheet.absoluteFill, top: -28, pointerEvents: 'none' },
});
