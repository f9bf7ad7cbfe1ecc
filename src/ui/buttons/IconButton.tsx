import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { Icon, type IconSource } from '../images/Icon';
import { Touchable, type TouchableProps } from './Touchable';

interface Props extends Omit<TouchableProps, 'children'> {
  icon: IconSource;
  /** Of the icon. The touch area is 44 across unless `style` says otherwise. */
  size?: number;
  color?: string;
  iconStyle?: StyleProp<ViewStyle>;
}

export function IconButton({ icon, size = 24, color, iconStyle, style, ...rest }: Props) {
  return (
    <Touchable {...rest} style={[styles.area, rest.disabled && styles.disabled, style]}>
      <Icon icon={icon} size={size} color={color} style={iconStyle} />
    </Touchable>
  );
}

const styles = StyleSheet.create({
  area: { width: 44, height: 44, alignItems: 'center', justifyContent: 'center' },
  disabled: { opacity: 0.3 },
});
