import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { Icon, type IconSource } from '../images/Icon';
import { Touchable, type TouchableProps } from './Touchable';

interface Props extends Omit<TouchableProps, 'children'> {
  icon: IconSource;
  /** Of the icon. The touch area is 44 across unless `style` says otherwise. */
  size?: number;
  color?: string;
  iconStyle?: StyleProp<ViewStyle>;
  /** A dark disc keeps a white icon visible on any photo. */
  onPlate?: boolean;
}

export function IconButton({ icon, size = 24, color, iconStyle, onPlate, style, ...rest }: Props) {
  return (
    <Touchable {...rest} style={[styles.area, rest.disabled && styles.disabled, style]}>
      {onPlate ? <View style={plate} /> : null}
      <Icon icon={icon} size={size} color={color} style={iconStyle} />
    </Touchable>
  );
}

/** Lies under the icon of a button that is 44 across. */
export const plate = {
  position: 'absolute',
  top: 4,
  left: 4,
  width: 36,
  height: 36,
  borderRadius: 18,
  backgroundColor: 'rgba(0, 0, 0, 0.85)',
} satisfies ViewStyle;

/** From a screen's edge to a button whose plate stands where the contents below begin. */
export const PLATE_MARGIN = 16 - plate.left;

const styles = StyleSheet.create({
  area: { width: 44, height: 44, alignItems: 'center', justifyContent: 'center' },
  disabled: { opacity: 0.3 },
});
