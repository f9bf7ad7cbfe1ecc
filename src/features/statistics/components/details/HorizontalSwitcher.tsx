/*
 * Offers two labelled halves in one track, of which one is chosen. The parent owns the choice: a
 * press reports the side, and the look changes only when the new value comes back as a prop.
 */
import { StyleSheet, View } from 'react-native';
import { brand } from '@/config/style';
import { strings } from '@/i18n/strings';
import { Touchable } from '@/ui/buttons/Touchable';
import { Text } from '@/ui/text/Text';

interface Props {
  leftLabel: string;
  rightLabel: string;
  /**
   * 0 is the left side and 1 the right, whatever the labels say.
   */
  selectedValue: 0 | 1;
  onPress: (side: 0 | 1) => void;
}

/** One of two choices, side by side. */
export function HorizontalSwitcher({ leftLabel, rightLabel, selectedValue, onPress }: Props) {
  return (
    <View role="radiogroup" aria-label={strings('kit.filters')} style={styles.track}>
      {([leftLabel, rightLabel] as const).map((text, index) => {
        // Narrows the index, which is typed as any number, to the two values that `onPress`
        // accepts.
        const side = index === 0 ? 0 : 1;
        // One comparison drives the checked state, the raised background and the text colour, so
        // they cannot disagree. Pressing the side already chosen still calls `onPress`.
        const chosen = side === selectedValue;
        return (
          <Touchable
            key={side}
            role="radio"
            label={text}
            aria-checked={chosen}
            hitSlop={6}
            onPress={() => onPress(side)}
            style={[styles.side, chosen && styles.chosen]}
          >
            <Text variant="h8" align="center" color={chosen ? undefined : brand.colors.light_text}>
              {text}
            </Text>
          </Touchable>
        );
      })}
    </View>
  );
}

const styles = StyleSheet.create({
  track: {
    flexDirection: 'row',
    padding: 3,
    borderRadius: brand.pillRadius,
    backgroundColor: brand.colors.statistics.greyBackground,
  },
  side: { flex: 1, minHeight: 32, justifyContent: 'center', borderRadius: brand.pillRadius },
  chosen: { ...brand.styles.shadow, backgroundColor: brand.colors.container_background },
});
