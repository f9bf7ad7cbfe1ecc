import X from 'lucide-react-native/icons/x';
import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { brand } from '@/config/style';
import { strings } from '@/i18n/strings';
import { Icon } from '../images/Icon';
import { Text } from '../text/Text';
import { Touchable } from './Touchable';

interface Props {
  text: string;
  /** What a chip is that can be `chosen`: one of a radiogroup, or on and off by itself. */
  role?: 'radio' | 'checkbox';
  chosen?: boolean;
  /** It stands for something chosen, and a press takes it back. */
  removable?: boolean;
  onPress: () => void;
  style?: StyleProp<ViewStyle>;
}

const { primary, onPrimary, white, border } = brand.colors;

/** A short answer, filter or suggestion. For one filter of several, see `FilterChips`. */
export function Chip({ text, role, chosen = false, removable, onPress, style }: Props) {
  const filled = chosen || removable;
  const color = filled ? onPrimary : undefined;
  return (
    <Touchable
      role={role}
      label={removable ? strings('kit.remove', { name: text }) : text}
      aria-checked={role && chosen}
      hitSlop={4}
      onPress={onPress}
      style={[chipStyles.chip, filled && chipStyles.filled, style]}
    >
      <Text variant="button" color={color} align="center" style={styles.text}>
        {text}
      </Text>
      {removable ? <Icon icon={X} size={14} color={color} /> : null}
    </Touchable>
  );
}

/** Also of the chips that a header carries along. */
export const chipStyles = StyleSheet.create({
  chip: {
    minHeight: 36,
    maxWidth: '100%',
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 8,
    paddingHorizontal: 16,
    borderRadius: brand.pillRadius,
    borderWidth: 1,
    borderColor: border,
    backgroundColor: white,
  },
  filled: { borderColor: primary, backgroundColor: primary },
});

const styles = StyleSheet.create({ text: { flexShrink: 1 } });
