import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { SafeAreaInsetsContext, useSafeAreaInsets } from 'react-native-safe-area-context';
import { brand } from '@/config/style';

interface Props {
  children: ReactNode;
  background?: string;
  /**
   * The edges to keep clear of the system's bars: both, unless a picture reaches them. A list or a page that scrolls
   * runs on to the foot, and has the room at its end.
   */
  edges?: readonly ('top' | 'bottom')[];
  /** Behind the status bar. By default a given `background`, else the colour of a `TopBar`. */
  topColor?: string;
  style?: StyleProp<ViewStyle>;
}

/** The root of a screen: fills it with the page background, between the system's bars. */
export function Screen({ children, background, edges = ['top', 'bottom'], topColor, style }: Props) {
  const insets = useSafeAreaInsets();
  const paddingBottom = edges.includes('bottom') ? insets.bottom : 0;
  return (
    <View style={[styles.fill, { backgroundColor: background ?? brand.colors.page_background, paddingBottom }]}>
      {edges.includes('top') ? (
        <View
          style={{ height: insets.top, backgroundColor: topColor ?? background ?? brand.colors.container_background }}
        />
      ) : null}
      <View style={[styles.fill, style]}>
        {/* What floats over the foot has its room already. */}
        <SafeAreaInsetsContext value={{ ...insets, bottom: insets.bottom - paddingBottom }}>
          {children}
        </SafeAreaInsetsContext>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({ fill: { flex: 1 } });
