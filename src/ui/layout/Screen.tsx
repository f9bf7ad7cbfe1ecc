import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { brand } from '@/config/style';

interface Props {
  children: ReactNode;
  background?: string;
  /** The edges to keep clear of the system's bars. None for a screen whose picture reaches the top. */
  edges?: readonly ('top' | 'bottom')[];
  /** Behind the status bar. By default a given `background`, else the colour of a `TopBar`. */
  topColor?: string;
  style?: StyleProp<ViewStyle>;
}

/** The root of a screen: fills it with the page background, below the status bar. */
export function Screen({ children, background, edges = ['top'], topColor, style }: Props) {
  const insets = useSafeAreaInsets();
  const paddingBottom = edges.includes('bottom') ? insets.bottom : 0;
  return (
    <View style={[styles.fill, { backgroundColor: background ?? brand.colors.page_background, paddingBottom }]}>
      {edges.includes('top') ? (
        <View
          style={{ height: insets.top, backgroundColor: topColor ?? background ?? brand.colors.container_background }}
        />
      ) : null}
      <View style={[styles.fill, style]}>{children}</View>
    </View>
  );
}

const styles = StyleSheet.create({ fill: { flex: 1 } });
