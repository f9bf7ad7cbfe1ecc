/*
 * Shows both ends of a period as buttons and reports which one was pressed. It keeps no state, so
 * the same row can show the page's settled range and, inside the calendar sheet, a choice that is
 * still pending.
 */
import { StyleSheet, View } from 'react-native';
import type { PeriodRange } from '@/api/statistics/records';
import { brand } from '@/config/style';
import { strings } from '@/i18n/strings';
import { DateInput } from './DateInput';

/**
 * The ends bear the names of the range's fields, so an end can index a range directly.
 */
export type RangeEnd = keyof PeriodRange;

interface Props {
  range: PeriodRange;
  /**
   * Null marks neither button as selected.
   */
  edited: RangeEnd | null;
  onEdit: (end: RangeEnd) => void;
}

/** The first and the last day of a period that the member chooses. */
export function CustomRange({ range, edited, onEdit }: Props) {
  return (
    <View style={styles.row}>
      {(['fromDate', 'toDate'] as const).map((end) => (
        <DateInput
          key={end}
          label={strings(end === 'fromDate' ? 'statistics.from' : 'statistics.to')}
          date={range[end]}
          isSelected={edited === end}
          onPress={() => onEdit(end)}
        />
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    gap: 12,
    paddingHorizontal: 16,
    paddingVertical: 14,
    backgroundColor: brand.colors.container_background,
  },
});
