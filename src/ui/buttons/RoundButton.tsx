/*
 * Draws a circular icon button, either filled with a gradient or as a ring with nothing behind the
 * icon. `buttonColors` supplies the gradient and the icon's colour, and an outlined button
 * replaces that colour with the brand's primary one and leaves the gradient out.
 */
import { LinearGradient } from 'expo-linear-gradient';
import { ActivityIndicator, type StyleProp, StyleSheet, type TextStyle, View, type ViewStyle } from 'react-native';
import { brand } from '@/config/style';
import { Icon, type IconSource } from '../images/Icon';
import { colorOf } from '../text/colorOf';
import { buttonColors, type Gradient, leftToRight } from './buttonColors';
import { Touchable } from './Touchable';

interface Props {
  label: string;
  icon?: IconSource;
  onPress?: () => void;
  disabled?: boolean;
  /** A spinner in place of the icon. Presses still count, so that a sound that is loading can be stopped. */
  loading?: boolean;
  large?: boolean;
  outlined?: boolean;
  colorPreset?: 'primary' | 'secondary';
  colors?: Gradient;
  /** Only its colour is read. */
  textStyle?: StyleProp<TextStyle>;
  style?: StyleProp<ViewStyle>;
}

export function RoundButton(props: Props) {
  const { label, icon = 'arrow_right_bold', onPress, disabled, loading, large, outlined, style } = props;
  // With a `colorPreset`, both `colors` and the colour in `textStyle` are ignored.
  const { gradient, title } = buttonColors(props.colorPreset, props.colors, colorOf(props.textStyle));
  const color = outlined ? brand.colors.primary : title;
  // The icon scales with the disc: 0.6 of it when filled, so 30 in 50 or 24 in 40, and 0.3 when
  // outlined, so 15 or 12.
  const diameter = large ? 50 : 40;

  // Loading is passed as `aria-busy` because `Touchable` drops presses when `busy` is set. The
  // caller's style comes first, so it can place the button but not change its diameter or its
  // clipping.
  return (
    <Touchable
      label={label}
      aria-busy={loading}
      disabled={disabled}
      onPress={onPress}
      style={[
        style,
        styles.disc,
        { width: diameter, height: diameter, borderRadius: diameter / 2 },
        outlined && styles.ring,
        disabled && styles.disabled,
      ]}
    >
      {outlined ? null : <LinearGradient colors={gradient} {...leftToRight} style={styles.face} />}
      <View aria-hidden>
        {loading ? (
          <ActivityIndicator color={color} />
        ) : (
          <Icon icon={icon} size={diameter * (outlined ? 0.3 : 0.6)} color={color} />
        )}
      </View>
    </Touchable>
  );
}

/**
 * The gradient is a square that fills the disc, and `overflow: 'hidden'` cuts it to the circle. It
 * is rendered before the icon, which therefore lies on top.
 */
const styles = StyleSheet.create({
  disc: { alignItems: 'center', justifyContent: 'center', overflow: 'hidden' },
  face: { ...StyleSheet.absoluteFill, backgroundColor: '#FFF' },
  ring: { backgroundColor: 'transparent', borderWidth: 1.5, borderColor: brand.colors.primary },
  disabled: { opacity: 0.5 },
});
