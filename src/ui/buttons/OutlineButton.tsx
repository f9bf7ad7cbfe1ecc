import X from 'lucide-react-native/icons/x';
import { ActivityIndicator, type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { brand } from '@/config/style';
import { Icon } from '../images/Icon';
import { ScalingText } from '../text/ScalingText';
import { Touchable } from './Touchable';

const sizes = {
  small: { height: 33, minWidth: 120 },
  medium: { height: 45, minWidth: 145 },
  large: { height: 50, minWidth: 208 },
  /** Fits its title, or takes its size from `style`. */
  tiny: { paddingVertical: 2 },
} satisfies Record<string, ViewStyle>;

interface Props {
  text: string;
  onPress?: () => void;
  /** Of border and title. White by default, for photos and coloured grounds. */
  color?: string;
  size?: keyof typeof sizes;
  large?: boolean;
  disabled?: boolean;
  loading?: boolean;
  /** Adds a small cross, for a button that takes something back. */
  cancelButton?: boolean;
  style?: StyleProp<ViewStyle>;
}

export function OutlineButton(props: Props) {
  const { text, onPress, color = '#FFF', size, large, disabled, loading, cancelButton, style } = props;
  const preset = size ?? (large ? 'large' : 'small');
  return (
    <Touchable
      label={text}
      busy={loading}
      disabled={disabled}
      onPress={onPress}
      // The lower ones still take a finger 44 points high.
      hitSlop={preset === 'small' || preset === 'tiny' ? { top: 6, bottom: 6 } : undefined}
      style={[
        styles.outline,
        sizes[preset],
        { borderColor: color, paddingHorizontal: large ? 20 : 14 },
        color === brand.colors.primary && styles.secondary,
        style,
      ]}
    >
      {loading ? (
        <ActivityIndicator aria-hidden color={color} />
      ) : (
        <ScalingText
          variant={preset === 'large' ? 'largeButton' : 'button'}
          color={color}
          style={[styles.title, cancelButton && styles.beforeCross]}
        >
          {text}
        </ScalingText>
      )}
      {cancelButton ? <Icon icon={X} size={14} color={color} style={styles.cross} /> : null}
    </Touchable>
  );
}

const styles = StyleSheet.create({
  outline: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 1,
    borderRadius: brand.controlRadius,
  },
  // As the filled buttons' preset of that name.
  secondary: { backgroundColor: brand.colors.tint },
  title: { flexShrink: 1, textAlign: 'center', textTransform: brand.buttonCase },
  beforeCross: { marginRight: 10 },
  cross: { position: 'absolute', right: 7 },
});
