import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { brand } from '@/config/style';
import { SafeAreaInsets } from './SafeAreaInsets';

/** Keeps a page's main button in view below what scrolls. */
export const PageFooter = ({ children }: { children: ReactNode }) => (
  <View style={styles.footer}>
    {children}
    <View style={styles.ground} />
  </View>
);

const styles = StyleSheet.create({
  footer: {
    paddingHorizontal: 16,
    paddingVertical: 12,
    borderTopWidth: StyleSheet.hairlineWidth,
    borderTopColor: brand.colors.border,
    backgroundColor: brand.colors.container_background,
  },
  // Behind the system's bar, whose room the page leaves below.
  ground: {
    position: 'absolute',
    right: 0,
    bottom: -SafeAreaInsets.insetsBottom,
    left: 0,
    height: SafeAreaInsets.insetsBottom,
    backgroundColor: brand.colors.container_background,
    pointerEvents: 'none',
  },
});
