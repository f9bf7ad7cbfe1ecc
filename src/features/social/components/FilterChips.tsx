/*
 * Shows a row of chips, working as radio buttons, that narrow a feed to one kind of item. The
 * choice lives with the caller: it comes in as filter and goes out through onChoose, and a press
 * on the chosen chip is reported too.
 */
import { StyleSheet, View } from 'react-native';
import type { ItemFilter } from '@/api/social/records';
import { brand } from '@/config/style';
import { strings } from '@/i18n/strings';
import { Touchable } from '@/ui/buttons/Touchable';
import { Text } from '@/ui/text/Text';

/**
 * Here null means no filter and is compared like the other values, so the first chip is marked
 * when filter is null. The const assertion keeps the strings literal, which lets them pass as an
 * ItemFilter and not as a mere string.
 */
const chips = [
  [null, 'home.show_all'],
  ['group_post', 'social.posts'],
  ['workout', 'social.workouts'],
] as const;

interface Props {
  filter: ItemFilter | null;
  onChoose: (filter: ItemFilter | null) => void;
}

export function FilterChips({ filter, onChoose }: Props) {
  return (
    <View role="radiogroup" aria-label={strings('kit.filters')} style={styles.row}>
      {chips.map(([value, key]) => (
        <Touchable
          key={key}
          role="radio"
          label={strings(key)}
          aria-checked={value === filter}
          hitSlop={4}
          onPress={() => onChoose(value)}
          style={[styles.chip, value === filter && styles.chosen]}
        >
          <Text variant="button" color={value === filter ? brand.colors.onPrimary : undefined}>
            {strings(key)}
          </Text>
        </Touchable>
      ))}
    </View>
  );
}

/**
 * A radius of 18 is half the minimum height of 36 and gives round ends. The chosen style changes
 * only colours and keeps the border, so no chip changes size when the choice moves.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', flexWrap: 'wrap', gap: 8, marginHorizontal: 12, marginBottom: 14 },
  chip: {
    minHeight: 36,
    justifyContent: 'center',
    paddingHorizontal: 16,
    borderRadius: 18,
    borderWidth: 1,
    borderColor: brand.colors.border,
    backgroundColor: brand.colors.white,
  },
  chosen: { borderColor: brand.colors.primary, backgroundColor: brand.colors.primary },
});
