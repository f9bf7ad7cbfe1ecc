/*
 * Draws one option as a card that can be pressed, with an optional icon, a title, lighter lines
 * and a round check mark. It keeps no state: `chosen` decides both the mark and the frame, and a
 * press is merely reported, so the caller decides whether it selects or deselects.
 */
import { StyleSheet, View } from 'react-native';
import { brand, type ImageName } from '@/config/style';
import { joinTexts } from '@/lib/text';
import { Touchable } from '@/ui/buttons/Touchable';
import { CheckMark } from '@/ui/fields/Checkbox';
import { Picture } from '@/ui/Picture';
import { Text } from '@/ui/text/Text';

interface Props {
  icon?: ImageName;
  title: string;
  lines?: readonly string[];
  chosen: boolean;
  onPress: () => void;
}

/** A value card or a way to pay, framed while it is chosen. */
export function PayOption({ icon, title, lines = [], chosen, onPress }: Props) {
  // Title and lines are joined into one label for the whole card. Empty lines are filtered out
  // before drawing, so a caller may pass '' for what it doesn't know.
  return (
    <Touchable
      role="checkbox"
      label={joinTexts([title, ...lines])}
      aria-checked={chosen}
      onPress={onPress}
      style={[styles.option, chosen && styles.chosen]}
    >
      {icon ? <Picture name={icon} size={24} color={brand.colors.primary} /> : null}
      <View style={styles.texts}>
        <Text variant="header">{title}</Text>
        {lines.filter(Boolean).map((line) => (
          <Text key={line} color={brand.colors.light_text}>
            {line}
          </Text>
        ))}
      </View>
      <CheckMark round checked={chosen} />
    </Touchable>
  );
}

const { primary } = brand.colors;

/**
 * The border is there from the start, only transparent. Choosing changes its colour and not its
 * width, so the contents do not shift by a point.
 */
const styles = StyleSheet.create({
  option: {
    ...brand.styles.shadowedRoundedCard,
    minHeight: 56,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    padding: 16,
    borderWidth: 1,
    borderColor: 'transparent',
  },
  chosen: { borderColor: primary },
  texts: { flex: 1, gap: 2 },
});
