/*
 * Lays out a header in three parts: a back button, a title that takes the space left over, and a
 * row of buttons. The width of that row is measured after layout and kept in state, from where it
 * sets a spacer that centres the title on the whole bar. Menu items add one more button, which
 * opens a bottom sheet through a second piece of state.
 */
import { useState } from 'react';
import { Animated, type StyleProp, StyleSheet, type TextStyle, View } from 'react-native';
import { brand } from '@/config/style';
import { strings } from '@/i18n/strings';
import { PLATE_MARGIN } from '../buttons/IconButton';
import { BottomMenu, type MenuItem } from '../sheets/BottomMenu';
import { Text } from '../text/Text';
import { BackButton } from './BackButton';
import { type BarLook, barTint } from './barColors';
import { type BarButton, TopBarButton } from './TopBarButton';

interface Props extends BarLook {
  title?: string;
  height?: number;
  /**
   * A `transparent` bar ignores it. The title's cover takes the same colour, and so blends in with
   * the bar.
   */
  backgroundColor?: string;
  shadow?: boolean;
  /**
   * The button's space stays, so the title doesn't shift.
   */
  hideBack?: boolean;
  /** In place of going back. */
  backAction?: () => void;
  /** Dark plates that keep the buttons visible on any picture. */
  displayBackPlate?: boolean;
  /**
   * Their texts or labels serve as keys, so no two may be alike.
   */
  buttons?: readonly BarButton[];
  /** Actions behind an overflow button. */
  menu?: readonly MenuItem[];
  alignment?: 'flex-start' | 'center' | 'flex-end';
  titleStyle?: StyleProp<TextStyle>;
  /** Hides the title from the eye. Phones' screen readers would pass over a title without opacity. */
  titleCover?: Animated.Value;
}

/**
 * Kept on the left even without a back button, and the least width on the right, so a bar with no
 * buttons is even.
 */
const BACK_WIDTH = 44;

/** The header of pushed and modal screens. It leaves the status bar's space to `Screen`. */
export function TopBar(props: Props) {
  const { title, height = 44, transparent, buttons = [], menu = [], alignment = 'center' } = props;
  const [menuOpen, setMenuOpen] = useState(false);
  // Stays 0 until the first layout. Two icons of 44 and a padding of 4 make 92, so the spacer
  // becomes 92 - 44 = 48, the amount by which the right side is wider than the left.
  const [buttonsWidth, setButtonsWidth] = useState(0);
  const tint = barTint(props);
  const backgroundColor = transparent ? 'transparent' : (props.backgroundColor ?? brand.colors.container_background);
  // Appended after the caller's buttons, so it stands at the far right, and only when `menu` has
  // items.
  const overflow: BarButton = {
    label: strings('kit.more'),
    icon: 'title_bar_menu',
    iconStyle: styles.overflowIcon,
    action: () => setMenuOpen(true),
  };

  return (
    <View
      style={[
        styles.bar,
        { height, backgroundColor },
        transparent && styles.passing,
        props.displayBackPlate && styles.withPlates,
        props.shadow && brand.styles.barShadow,
      ]}
    >
      <View style={styles.back}>
        {props.hideBack ? null : (
          <BackButton color={tint} onPress={props.backAction} onPlate={props.displayBackPlate} />
        )}
      </View>
      <View style={[styles.titleRow, { justifyContent: alignment }]}>
        {/* Balances the buttons, so that a title is centred on the bar for as long as it fits. */}
        {alignment === 'center' ? (
          <View style={[styles.balance, { width: Math.max(0, buttonsWidth - BACK_WIDTH) }]} />
        ) : null}
        {title ? (
          <Text
            role="heading"
            variant="header"
            size={16}
            color={barTint(props, brand.colors.tabs.text)}
            numberOfLines={1}
            ellipsizeMode="middle"
            style={[styles.title, props.titleStyle]}
          >
            {title}
          </Text>
        ) : null}
        {props.titleCover ? (
          <Animated.View style={[styles.cover, { backgroundColor, opacity: props.titleCover }]} />
        ) : null}
      </View>
      <View style={styles.buttons} onLayout={({ nativeEvent }) => setButtonsWidth(nativeEvent.layout.width)}>
        {(menu.length > 0 ? [...buttons, overflow] : buttons).map((button) => (
          <TopBarButton
            key={button.text ?? button.label}
            button={button}
            tint={tint}
            onPlate={props.displayBackPlate}
          />
        ))}
      </View>
      <BottomMenu menu={menu} display={menuOpen} onCloseCB={() => setMenuOpen(false)} />
    </View>
  );
}

/**
 * The spacer shrinks 10,000 times as readily as the title, so a long title uses up the spacer's
 * room before it is cut. `withPlates` takes 4 off the right because `buttons` already pads by that
 * much.
 */
const styles = StyleSheet.create({
  bar: { flexDirection: 'row', alignItems: 'center' },
  // What shows through can also be pressed.
  passing: { pointerEvents: 'box-none' },
  withPlates: { paddingLeft: PLATE_MARGIN, paddingRight: PLATE_MARGIN - 4 },
  back: { width: BACK_WIDTH },
  titleRow: { flex: 1, flexDirection: 'row', alignItems: 'center', pointerEvents: 'none' },
  balance: { flexShrink: 10_000 },
  title: { flexShrink: 1 },
  cover: StyleSheet.absoluteFill,
  buttons: { minWidth: BACK_WIDTH, flexDirection: 'row', justifyContent: 'flex-end', paddingRight: 4 },
  overflowIcon: { width: 20, height: 20, transform: [{ rotate: '90deg' }] },
});
