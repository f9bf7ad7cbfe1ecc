import { LinearGradient } from 'expo-linear-gradient';
import { type ComponentProps, createContext, type ReactNode, use } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { brand } from '@/config/style';
import { withOpacity } from '@/lib/color';
import { GradientButton } from '../buttons/GradientButton';

const MARGIN = 16;
const FADE = 32;

/** Hears how high the row is, for a page that ends above it. */
export const FloatingHeight = createContext<((height: number) => void) | undefined>(undefined);

interface RowProps {
  /** The colour of the page. */
  ground?: string;
  children: ReactNode;
}

/** A row of `FloatingButton`s over the foot of a page, whose contents fade out behind them. */
export function FloatingButtons({ ground = brand.colors.container_background, children }: RowProps) {
  // Some editions open such a page over the tab bar, down to the system's own bar.
  const insets = useSafeAreaInsets();
  const onHeight = use(FloatingHeight);
  return (
    <View
      onLayout={({ nativeEvent }) => onHeight?.(nativeEvent.layout.height)}
      style={[styles.row, { paddingBottom: Math.max(MARGIN, insets.bottom + 8), backgroundColor: ground }]}
    >
      <LinearGradient colors={[withOpacity(ground, 0), ground]} style={styles.fade} />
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
    paddingHorizontal: MARGIN,
    paddingTop: 8,
    pointerEvents: 'box-none',
  },
  // Above the row, so that no line of text is cut in half where the buttons begin, however high they are.
  fade: { position: 'absolute', top: -FADE, right: 0, left: 0, height: FADE, pointerEvents: 'none' },
  button: { flex: 1, minWidth: 0, paddingHorizontal: 6 },
  title: { fontFamily: brand.fonts.header.fontFamily },
  sharedTitle: { fontSize: 14 },
});
