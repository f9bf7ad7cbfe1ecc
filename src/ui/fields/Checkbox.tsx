/*
 * Draws a check box, either as the bare mark or as a pressable row with a label. Neither keeps
 * state: a press hands the owner the opposite of `checked`, and the mark changes only when the
 * owner passes the new value back.
 */
import Check from 'lucide-react-native/icons/check';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { brand } from '@/config/style';
import { Touchable } from '../buttons/Touchable';
import { Icon } from '../images/Icon';
import { Text } from '../text/Text';

interface MarkProps {
  checked: boolean;
  round?: boolean;
  size?: number;
  /** The fill while checked. */
  color?: string;
  borderColor?: string;
  tickColor?: string;
}

interface Props extends MarkProps {
  label: string;
  onChange: (checked: boolean) => void;
  /** Draws only the box. */
  hideLabel?: boolean;
  disabled?: boolean;
  style?: StyleProp<ViewStyle>;
}

/** The box alone, for a row that is itself the check box. */
export function CheckMark({
  checked,
  round,
  size = 24,
  color = brand.colors.primary,
  borderColor,
  tickColor,
}: MarkProps) {
  // At the default size of 24 the corner radius is 6, or 12 when `round`, which makes a full
  // circle.
  const shape = { width: size, height: size, borderRadius: size / (round ? 2 : 4) };
  // While checked, the border takes the colour of the fill, so `borderColor` counts only for an
  // empty box.
  const paint = checked
    ? { backgroundColor: color, borderColor: color }
    : { borderColor: borderColor ?? brand.colors.light_text };
  return (
    <View style={[styles.box, shape, paint]}>
      {checked ? <Icon icon={Check} size={size * 0.75} color={tickColor ?? brand.colors.onPrimary} /> : null}
    </View>
  );
}

/**
 * `mark` gathers what is left for `CheckMark`, and its `checked` also sets the state for screen
 * readers. The label names the control even when `hideLabel` keeps it from being drawn.
 */
export function Checkbox({ label, onChange, hideLabel, disabled, style, ...mark }: Props) {
  return (
    <Touchable
      role="checkbox"
      label={label}
      aria-checked={mark.checked}
      disabled={disabled}
      onPress={() => onChange(!mark.checked)}
      style={[styles.row, hideLabel && styles.alone, disabled && styles.disabled, style]}
    >
      <CheckMark {...mark} />
      {hideLabel ? null : <Text style={styles.label}>{label}</Text>}
    </Touchable>
  );
}

/**
 * The row is at least 44 high, and 44 wide without its label, so the area to press stays larger
 * than the default box of 24.
 */
const styles = StyleSheet.create({
  row: { minHeight: 44, flexDirection: 'row', alignItems: 'center', gap: 10 },
  alone: { width: 44, justifyContent: 'center' },
  disabled: { opacity: 0.4 },
  box: { alignItems: 'center', justifyContent: 'center', borderWidth: 1.5 },
  label: { flexShrink: 1 },
});
