/*
 * Draws the filters as a row of chips that act as radio buttons, marks the one equal to `value`,
 * and reports a press to the owner, who holds the choice.
 */
import { ScrollView, StyleSheet, View } from 'react-native';
import { strings } from '@/i18n/strings';
import { Chip } from '../buttons/Chip';

interface Props<Value> {
  /**
   * Each `value` is also the React key, where it becomes a string: null and 'null', or 1 and '1',
   * would clash in one row.
   */
  filters: readonly { value: Value; title: string }[];
  value: Value;
  onChange: (value: Value) => void;
}

/** One filter of several over a list. What does not fit in the row is reached by a swipe. */
export function FilterChips<Value extends string | number | null>({ filters, value, onChange }: Props<Value>) {
  return (
    <ScrollView
      horizontal
      keyboardShouldPersistTaps="handled"
      showsHorizontalScrollIndicator={false}
      style={styles.row}
    >
      <View role="radiogroup" aria-label={strings('kit.filters')} style={styles.chips}>
        {filters.map((filter) => (
          <Chip
            key={filter.value}
            role="radio"
            text={filter.title}
            chosen={filter.value === value}
            onPress={() => onChange(filter.value)}
          />
        ))}
      </View>
    </ScrollView>
  );
}

/**
 * A scroll view grows by default; 0 keeps the row from taking the free height of a column.
 */
const styles = StyleSheet.create({
  row: { flexGrow: 0 },
  chips: { flexDirection: 'row', gap: 8, paddingHorizontal: 16, paddingVertical: 12 },
});
