import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { brand } from '@/config/style';
import { ScalingText } from '../text/ScalingText';
import { Text } from '../text/Text';
import { light } from '../theme';
import { BackButton } from './BackButton';
import { type BarLook, barTint } from './barColors';
import { NavBarItem, type NavItem } from './NavBarItem';

interface Props extends BarLook {
  /** Left items stand from the left edge and right items from the right edge, in list order. */
  items?: readonly (NavItem | false | null | undefined)[];
  /** In large under the bar, or small beside a back button. */
  title?: string;
  hideBack?: boolean;
  containerStyle?: StyleProp<ViewStyle>;
}

/** The header of a tab's first screen. */
export function NavBar({ items = [], title, hideBack = true, containerStyle, ...look }: Props) {
  const itemsAt = (side: NavItem['alignment']) =>
    items.flatMap((item) => (item && item.alignment === side ? item : []));
  const draw = (item: NavItem) => <NavBarItem key={'text' in item ? item.text : item.label} item={item} />;
  const [left, right] = [itemsAt('left'), itemsAt('right')];
  // As much on both sides, so that the title stands in the middle.
  const inset = 8 + (ICON + GAP) * Math.max(left.length + 1, right.length);

  return (
    <>
      <View style={[styles.bar, !hideBack && styles.pushed, containerStyle]}>
        {hideBack ? null : <BackButton color={barTint(look)} style={styles.back} />}
        <View style={styles.left}>{left.map(draw)}</View>
        {title && !hideBack ? (
          <View style={[styles.title, { left: inset, right: inset }]}>
            <ScalingText role="heading" variant="header" numberOfLines={1}>
              {title}
            </ScalingText>
          </View>
        ) : null}
        <View style={styles.right}>{right.map(draw)}</View>
      </View>
      {title && hideBack ? (
        <View style={[brand.styles.heroTopBar, containerStyle]}>
          <Text role="heading" variant="h1">
            {title}
          </Text>
        </View>
      ) : null}
    </>
  );
}

const ICON = 28;
// The touch areas of two icons meet in it.
const GAP = 16;

const styles = StyleSheet.create({
  bar: { height: 60, flexDirection: 'row', alignItems: 'center', paddingHorizontal: light.margins.larger },
  // As `TopBar` has them.
  pushed: { height: 44 },
  back: { marginLeft: -light.margins.larger },
  left: { flex: 1, flexDirection: 'row', alignItems: 'center', gap: GAP },
  right: { flexDirection: 'row-reverse', alignItems: 'center', gap: GAP },
  title: {
    position: 'absolute',
    top: 0,
    bottom: 0,
    alignItems: 'center',
    justifyContent: 'center',
    pointerEvents: 'none',
  },
});
