/*
 * Shows the hub's filters as a row of chips that scrolls sideways, of which one is chosen. The
 * choice lives with the parent: a press reports the filter through `onChange`, and the chip lights
 * up when it comes back as `value`.
 */
import { ScrollView, StyleSheet } from 'react-native';
import { brand } from '@/config/style';
import { strings } from '@/i18n/strings';
import { Touchable } from '@/ui/buttons/Touchable';
import { Text } from '@/ui/text/Text';
import type { Filter } from '../../hubLists';

/**
 * The order here is the order on the screen. A new filter also needs a text under
 * `home.sort_types`, as its label is looked up by its name.
 */
const FILTERS: Filter[] = ['all', 'my_workouts', 'store_workouts'];

export function FilterChips({ value, onChange }: { value: Filter; onChange: (filter: Filter) => void }) {
  return (
    <ScrollView role="radiogroup" horizontal showsHorizontalScrollIndicator={false} contentContainerStyle={styles.row}>
      {FILTERS.map((filter) => {
        const label = strings(`home.sort_types.${filter}`);
        const chosen = filter === value;
        // A chip is at least 28 high, and the `hitSlop` adds 8 above and 8 below, which makes 44
        // to press on. Colour alone doesn't tell what is chosen: `aria-checked` says it to screen
        // readers.
        return (
          <Touchable
            key={filter}
            role="radio"
            aria-checked={chosen}
            label={label}
            hitSlop={{ top: 8, bottom: 8 }}
            onPress={() => onChange(filter)}
            style={[styles.chip, chosen && styles.chosen]}
          >
            <Text variant="tabText" color={chosen ? brand.colors.onPrimary : undefined}>
              {label}
            </Text>
          </Touchable>
        );
      })}
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  row: { gap: 6, paddingLeft: 16, paddingRight: 2, paddingVertical: 12 },
  chip: {
    ...brand.styles.shadowedRoundedCard,
    minHeight: 28,
    justifyContent: 'center',
    minWidth: 32,
    alignItems: 'center',
    paddingHorizontal: 8,
    borderRadius: 8,
  },
  chosen: { backgroundColor: brand.colors.highlight },
});
