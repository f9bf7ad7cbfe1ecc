/*
 * Draws one button of the top bar: a touch area with an optional plate, icon and text, in that
 * order. The button's type is a union that demands either a text or an icon with a label, so that
 * screen readers get a name in both cases.
 */
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { brand } from '@/config/style';
import { plate } from '../buttons/IconButton';
import { Touchable } from '../buttons/Touchable';
import { Icon, type IconSource } from '../images/Icon';
import { ScalingText } from '../text/ScalingText';

/** A text, an icon with a label for screen readers, or an icon and a text. */
export type BarButton = {
  action: () => void;
  disabled?: boolean;
  /**
   * Replaces the bar's tint for the icon only; a text keeps the brand's primary colour.
   */
  iconColor?: string;
  iconStyle?: StyleProp<ViewStyle>;
} & ({ text: string; icon?: IconSource; label?: undefined } | { text?: undefined; icon: IconSource; label: string });

interface Props {
  button: BarButton;
  tint: string;
  /**
   * Puts a plate behind an icon; a button of text alone gets none.
   */
  onPlate?: boolean;
}

export function TopBarButton({ button, tint, onPlate }: Props) {
  const { text, icon, iconStyle, action, disabled } = button;
  return (
    <Touchable
      label={button.text === undefined ? button.label : button.text}
      disabled={disabled}
      onPress={action}
      style={[styles.button, text ? styles.withText : null, disabled && styles.disabled]}
    >
      {icon && onPlate ? <View style={plate} /> : null}
      {icon ? <Icon icon={icon} size={24} color={button.iconColor ?? tint} style={iconStyle} /> : null}
      {text ? (
        <ScalingText variant="h7" color={brand.colors.primary} numberOfLines={1}>
          {text}
        </ScalingText>
      ) : null}
    </Touchable>
  );
}

/**
 * An icon of 24 leaves 10 on each side of the 44. Texts can outgrow that width, hence their own
 * padding.
 */
const styles = StyleSheet.create({
  button: { minWidth: 44, height: 44, flexDirection: 'row', alignItems: 'center', justifyContent: 'center', gap: 4 },
  withText: { paddingHorizontal: 12 },
  disabled: { opacity: 0.4 },
});
