import { type ComponentProps, createContext, type ReactNode, use } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { brand } from '@/config/style';
import { GradientButton } from '../buttons/GradientButton';

/** Hears how high the row is, for a page that ends above it. */
export const FloatingHeight = createContext<((height: number) => void) | undefined>(undefined);

/** A row of `FloatingButton`s over the foot of a page. It looks like a `PageFooter`. */
export function FloatingButtons({ children }: { children: ReactNode }) {
  // Some editions open such a page over the tab bar, down to the system's own bar.
  const insets = useSafeAreaInsets();
  const onHeight = use(FloatingHeight);
  return (
    <View
      onLayout={({ nativeEvent }) => onHeight?.(nativeEvent.layout.height)}
      style={[styles.row, { paddingBottom: insets.bottom + 12 }]}
    >
      {children}
    </View>
  );
}

interface Props extends Omit<ComponentProps<typeof GradientButton>, 'size' | 'style' | 'textStyle'> {
  /** With another button in the row. */
  shared?: boolean;
  titleColor?: string;
}

export const FloatingButton = ({ shared, titleColor, ...button }: Props) => (
  <GradientButton
    size={shared ? 'medium' : 'large'}
    {...button}
    style={styles.button}
    textStyle={[styles.title, shared && styles.sharedTitle, titleColor ? { color: titleColor } : null]}
  />
);

const styles = StyleSheet.create({
  row: {
    position: 'absolute',
    right: 0,
    bottom: 0,
    left: 0,
    flexDirection: 'row',
    // A notice as wide as the page stands above the buttons.
    flexWrap: 'wrap',
    gap: 12,
    paddingHorizontal: 16,
    paddingTop: 12,
    borderTopWidth: StyleSheet.hairlineWidth,
    borderTopColor: brand.colors.border,
    backgroundColor: brand.colors.container_background,
  },
  button: { flex: 1, minWidth: 0, paddingHorizontal: 6 },
  title: { fontFamily: brand.fonts.header.fontFamily },
  sharedTitle: { fontSize: 14 },
});
