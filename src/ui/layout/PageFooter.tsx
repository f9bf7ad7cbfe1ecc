import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { brand } from '@/config/style';

/** Keeps a page's main button in view below what scrolls. */
export const PageFooter = ({ children }: { children: ReactNode }) => <View style={styles.footer}>{children}</View>;

const styles = StyleSheet.create({
  footer: {
    paddingHorizontal: 16,
    paddingVertical: 12,
    borderTopWidth: StyleSheet.hairlineWidth,
    borderTopColor: brand.colors.border,
    backgroundColor: brand.colors.container_background,
  },
});
