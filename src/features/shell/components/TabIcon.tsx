import { StyleSheet, View } from 'react-native';
import { brand, type ImageName } from '@/config/style';
import { Picture } from '@/ui/Picture';
import { ScalingText } from '@/ui/text/ScalingText';

const { colors } = brand;

/** The width of an average letter in the widest of the editions' fonts, as a share of the font size. */
const LETTER_WIDTH = 0.61;

interface Props {
  title: string;
  icon: ImageName;
  focused: boolean;
  dot: boolean;
  /** The font size of the title; see `titleSize`. */
  size: number;
}

/** One size for all titles of a bar, at which the longest fits. */
export const titleSize = (titles: string[], tabWidth: number): number =>
  Math.max(9, Math.min(12, Math.floor(tabWidth / (LETTER_WIDTH * Math.max(...titles.map(({ length }) => length))))));

export function TabIcon({ title, icon, focused, dot, size }: Props) {
  const color = focused ? colors.icon.main_menu_selected : colors.icon.main_menu;
  return (
    <>
      <View style={[styles.pill, focused && styles.focused]}>
        <Picture name={icon} size={24} color={color} />
        {dot ? <View style={styles.dot} /> : null}
      </View>
      <ScalingText variant="tabText" size={size} color={color} numberOfLines={1} adjustsFontSizeToFit>
        {title}
      </ScalingText>
    </>
  );
}

const styles = StyleSheet.create({
  pill: { width: 55, height: 30, alignItems: 'center', justifyContent: 'center', borderRadius: 15, overflow: 'hidden' },
  focused: { backgroundColor: colors.tint },
  dot: {
    position: 'absolute',
    top: 1,
    right: 12,
    width: 12,
    height: 12,
    borderRadius: 6,
    borderWidth: 1.5,
    borderColor: colors.container_background,
    backgroundColor: colors.notice,
  },
});
