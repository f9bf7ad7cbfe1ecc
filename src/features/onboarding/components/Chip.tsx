/*
 * Draws the pressable answers of a questionnaire, the wrapping rows that hold them and the panel
 * that shows what has been chosen. Nothing here keeps state: the caller's flags decide how a chip
 * looks and what it announces, and a press goes straight back through its handler.
 */
import X from 'lucide-react-native/icons/x';
import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { brand } from '@/config/style';
import { strings } from '@/i18n/strings';
import { Touchable } from '@/ui/buttons/Touchable';
import { Icon } from '@/ui/images/Icon';
import { Text } from '@/ui/text/Text';

interface Props {
  text: string;
  /** Given when it is one choice of several. */
  checked?: boolean;
  /** It has been chosen, and a press takes it back. */
  removable?: boolean;
  onPress: () => void;
  style?: StyleProp<ViewStyle>;
}

const { primary, onPrimary, buttons, border } = brand.colors;

/**
 * One look is used whole for each chip. The ink colours the text and the cross alike, so it has to
 * stand out against the fill.
 */
const looks = {
  offered: { fill: 'white', edge: border, ink: 'black' },
  checked: { fill: buttons.primary.start, edge: buttons.primary.start, ink: buttons.primary.title },
  removable: { fill: primary, edge: primary, ink: onPrimary },
};

/** An answer of the questionnaire. */
export function Chip({ text, checked, removable, onPress, style }: Props) {
  // `removable` wins over `checked`. A `checked` of false looks the same as none at all, yet it
  // makes the chip a radio button instead of a plain one.
  const { fill, edge, ink } = removable ? looks.removable : looks[checked ? 'checked' : 'offered'];
  return (
    <Touchable
      role={checked === undefined ? 'button' : 'radio'}
      label={removable ? strings('signIn.remove_choice', { name: text }) : text}
      aria-checked={checked}
      hitSlop={5}
      onPress={onPress}
      style={[styles.chip, { backgroundColor: fill, borderColor: edge }, checked && styles.raised, style]}
    >
      <Text variant="button" color={ink} align="center" style={styles.text}>
        {text}
      </Text>
      {removable ? <Icon icon={X} size={14} color={ink} /> : null}
    </Touchable>
  );
}

export function ChipRows({ children }: { children: ReactNode }) {
  return <View style={styles.rows}>{children}</View>;
}

/** What has been chosen so far, or `emptyText`. */
export function ChosenPanel({
  heading,
  emptyText,
  children,
}: {
  heading: string;
  emptyText: string;
  children?: ReactNode;
}) {
  // An empty array counts as children here, so a caller with nothing chosen has to pass null or
  // undefined for `emptyText` to appear.
  return (
    <View style={styles.panel}>
      <Text role="heading" variant="header" align="center">
        {heading}
      </Text>
      {children || (
        <Text color={brand.colors.light_text} align="center">
          {emptyText}
        </Text>
      )}
    </View>
  );
}

/**
 * The raised shadow adds 59 to the colour as its alpha, 89 of 255 or about 35 percent, which needs
 * a brand colour of six hex digits.
 */
const styles = StyleSheet.create({
  chip: {
    minHeight: 33,
    maxWidth: '100%',
    flexShrink: 1,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 8,
    paddingHorizontal: 14,
    borderRadius: 12,
    borderWidth: 1,
    boxShadow: '0 1px 4px #00000014',
  },
  raised: { boxShadow: `0 4px 12px ${buttons.primary.start}59` },
  text: { flexShrink: 1 },
  rows: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'center', gap: 10 },
  panel: { gap: 12, paddingBottom: 20, borderBottomWidth: StyleSheet.hairlineWidth, borderBottomColor: border },
});
