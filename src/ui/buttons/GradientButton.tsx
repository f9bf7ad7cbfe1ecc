/*
 * Turns a button's props into two styles, one for the touch area and one for the gradient face
 * inside it. The colours come from `buttonColors`, the measures from a size preset, and the
 * caller's own style is merged last before `splitPlacement` sorts the result by key. The face then
 * shows either a spinner or an icon with the title, and a subtitle stays below both. Presses go
 * through `Touchable`, which ignores them while the button is loading or busy.
 */
import { LinearGradient } from 'expo-linear-gradient';
import { useState } from 'react';
import {
  ActivityIndicator,
  type DimensionValue,
  type StyleProp,
  StyleSheet,
  type TextStyle,
  View,
  type ViewStyle,
} from 'react-native';
import { brand } from '@/config/style';
import { Icon, type IconSource } from '../images/Icon';
import { GrowIn } from '../motion/GrowIn';
import { colorOf } from '../text/colorOf';
import { ScalingText } from '../text/ScalingText';
import { buttonColors, type ColorPreset, type Gradient, leftToRight } from './buttonColors';
import { splitPlacement } from './splitPlacement';
import { Touchable } from './Touchable';

/**
 * Each entry is split later: `height` and padding draw the face, while `minWidth` and `flex` go to
 * the touch area. That is why '70%' means 70% of the button's parent and not of the touch area.
 */
const sizes = {
  small: { height: 33, minWidth: 85, paddingHorizontal: 14 },
  medium: { height: 45, minWidth: 145, paddingHorizontal: 20 },
  large: { height: 50, minWidth: '70%', paddingHorizontal: 25 },
  large_flex: { height: 50, flex: 1, paddingHorizontal: 25 },
  thin: { height: 25, minWidth: 85, paddingHorizontal: 14 },
} satisfies Record<string, ViewStyle>;

interface Props {
  text: string;
  subtitle?: string;
  onPress?: () => void;
  disabled?: boolean;
  /** A spinner in place of the text. */
  loading?: boolean;
  /** At work too, which the text itself says. */
  busy?: boolean;
  size?: keyof typeof sizes;
  /** The large face with the ordinary title font. */
  large?: boolean;
  colorPreset?: ColorPreset;
  colors?: Gradient;
  icon?: IconSource;
  /** The face's height. */
  minHeight?: number;
  /** The face's least width. */
  maxWidth?: DimensionValue;
  style?: StyleProp<ViewStyle>;
  containerStyle?: StyleProp<ViewStyle>;
  textStyle?: StyleProp<TextStyle>;
  subtitleStyle?: StyleProp<TextStyle>;
  iconStyle?: StyleProp<ViewStyle>;
}

/** The app's main push button. */
export function GradientButton(props: Props) {
  const { text, subtitle, disabled, loading, busy, size, large, icon, minHeight, maxWidth, textStyle } = props;
  // The colour in `textStyle` counts only without a preset. It is handed over here because the
  // title's own style puts `color` after `textStyle`, which would otherwise drop it.
  const look = buttonColors(props.colorPreset, props.colors, colorOf(textStyle));
  const color = look.title;
  // What the button says after the work grows in. Until then it needs no animation.
  const [hasWorked, setHasWorked] = useState(false);
  // Setting state during render makes React render again at once, and the `hasWorked` check stops
  // that from looping. The flag is never reset. It flips while the spinner stands in the title's
  // place, so the title is mounted afresh as `GrowIn` once loading ends.
  if (loading && !hasWorked) setHasWorked(true);
  const Title = hasWorked ? GrowIn : View;
  const measures = sizes[size ?? (large ? 'large' : 'small')];
  // Later entries win. With size medium, `minHeight` 60 replaces the height of 45 and ends up in
  // the face, and `maxWidth` 200 replaces the `minWidth` of 145 and ends up in the placement.
  // Opacity stays with the face, and a caller's style can still change it, so the compositing flag
  // below reads the merged value.
  const { placement, face } = splitPlacement([
    styles.face,
    measures,
    {
      borderColor: look.borderColor ?? 'grey',
      borderWidth: look.borderWidth ?? 0,
      opacity: disabled || busy ? 0.5 : 1,
    },
    minHeight !== undefined && { height: minHeight },
    maxWidth !== undefined && { minWidth: maxWidth },
    props.style,
  ]);

  // The touch area is widened up to 44 points: a small button of 33 gets 5.5 on each side, a thin
  // one of 25 gets 9.5. For 45 and 50 the sum is negative and is held at 0.
  const button = (
    <Touchable
      label={subtitle ? `${text}, ${subtitle}` : text}
      busy={loading || busy}
      disabled={disabled}
      onPress={props.onPress}
      hitSlop={Math.max(0, (44 - measures.height) / 2)}
      style={placement}
    >
      <LinearGradient
        colors={look.gradient}
        {...leftToRight}
        // Android would fade the title and what is behind it each for itself, and so hide the one in the other.
        needsOffscreenAlphaCompositing={face.opacity !== 1}
        style={[face, loading && styles.row]}
      >
        {loading ? (
          <ActivityIndicator aria-hidden color={color} style={styles.spinner} />
        ) : (
          <Title style={styles.row}>
            {icon ? <Icon icon={icon} size={20} color={color} style={[styles.icon, props.iconStyle]} /> : null}
            <ScalingText
              variant={size === 'large' && !subtitle ? 'largeButton' : 'button'}
              style={[styles.title, textStyle, { color }]}
            >
              {text}
            </ScalingText>
          </Title>
        )}
        {subtitle ? (
          <ScalingText style={[styles.subtitle, props.subtitleStyle, { color }]}>{subtitle}</ScalingText>
        ) : null}
      </LinearGradient>
    </Touchable>
  );
  // With a container, percentages and `flex` in the placement refer to that container instead of
  // the caller's parent.
  return props.containerStyle ? <View style={props.containerStyle}>{button}</View> : button;
}

const styles = StyleSheet.create({
  face: {
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: brand.controlRadius,
  },
  row: { flexDirection: 'row', alignItems: 'center', maxWidth: '100%' },
  spinner: { width: 40, height: 40 },
  icon: { marginRight: 5 },
  title: { flexShrink: 1, textAlign: 'center', textTransform: brand.buttonCase },
  subtitle: { marginTop: 2, fontSize: 12, textAlign: 'center' },
});
