/*
 * Shows a line of text as a button, with an optional icon in front and an arrow on either side. An
 * icon given as SVG markup is drawn by `MultiTypeImage` and any other by `Icon`, with `isMarkup`
 * deciding between them.
 */
import { type StyleProp, StyleSheet, type TextStyle, type ViewStyle } from 'react-native';
import { Icon, type IconSource } from '../images/Icon';
import { MultiTypeImage } from '../images/MultiTypeImage';
import { Text } from '../text/Text';
import { Touchable } from './Touchable';

type Markup = `<${string}`;

/**
 * Takes `unknown` so that a missing icon simply gives false. As a type guard it also narrows the
 * other branch, where what remains can be passed to `Icon`.
 */
const isMarkup = (icon: unknown): icon is Markup => typeof icon === 'string' && icon.startsWith('<');

interface Props {
  text: string;
  onPress?: () => void;
  /** Of label and arrows. White by default. */
  color?: string;
  disabled?: boolean;
  busy?: boolean;
  showArrow?: boolean;
  showLeftArrow?: boolean;
  /** An image, an icon, or SVG markup. */
  icon?: IconSource | Markup;
  showIcon?: boolean;
  style?: StyleProp<ViewStyle>;
  textStyle?: StyleProp<TextStyle>;
  iconStyle?: StyleProp<ViewStyle>;
}

export function TextButton(props: Props) {
  const {
    text,
    onPress,
    color = '#FFF',
    disabled,
    busy,
    showArrow = true,
    showLeftArrow,
    icon,
    showIcon = true,
  } = props;
  const iconStyle = [styles.icon, props.iconStyle];
  // Both arrows use the same glyph, and the left one is turned by 180 degrees in its style.
  const arrow = (place: ViewStyle) => <Icon icon="disclosure_small" size={16} color={color} style={place} />;

  // Busy and disabled look alike, but busy only makes `Touchable` ignore presses. `color` comes
  // after `textStyle`, so a colour given there has no effect. Markup is not given `color`, unlike
  // an icon.
  return (
    <Touchable
      label={text}
      busy={busy}
      disabled={disabled}
      onPress={onPress}
      hitSlop={4}
      style={[styles.row, (disabled || busy) && styles.disabled, props.style]}
    >
      {showIcon && isMarkup(icon) ? <MultiTypeImage xml={icon} style={iconStyle} /> : null}
      {showIcon && icon && !isMarkup(icon) ? <Icon icon={icon} size={18} color={color} style={iconStyle} /> : null}
      {showLeftArrow ? arrow(styles.leftArrow) : null}
      <Text variant="h7" align="center" style={[styles.label, props.textStyle, { color }]}>
        {text}
      </Text>
      {showArrow ? arrow(styles.rightArrow) : null}
    </Touchable>
  );
}

const styles = StyleSheet.create({
  row: { minHeight: 36, flexDirection: 'row', alignItems: 'center', justifyContent: 'center' },
  disabled: { opacity: 0.5 },
  label: { flexShrink: 1 },
  icon: { marginRight: 5 },
  // The chevron's square has empty sides. They make most of the gap, and the outer one counts for nothing.
  leftArrow: { marginRight: 1, marginLeft: -5, transform: [{ rotate: '180deg' }] },
  rightArrow: { marginLeft: 1, marginRight: -5 },
});
