/*
 * Draws one day of the month as a pressable tab, with its number in a round box and a row of
 * coloured dots beneath. One filtered list feeds both the dots and the label, so the two agree.
 */
import dayjs from 'dayjs';
import { StyleSheet, View } from 'react-native';
import type { DiaryDay } from '@/api/diary/records';
import { brand } from '@/config/style';
import type { Day } from '@/lib/days';
import { Touchable } from '@/ui/buttons/Touchable';
import { dayStop } from '@/ui/calendar/dayStop';
import { dayLabel } from '@/ui/calendar/stripDays';
import { Text } from '@/ui/text/Text';

/**
 * Also the order of the dots. Each name is looked up in the day's counts and in
 * `brand.colors.calendar`, so it must exist in both.
 */
const DOTS = ['planned', 'performed', 'missed', 'notations'] as const;

interface Props {
  day: Day;
  counts?: DiaryDay;
  isToday: boolean;
  selected: boolean;
  onPress: () => void;
}

const { calendar, white } = brand.colors;

export function MonthDay({ day, counts, isToday, selected, onPress }: Props) {
  // A dot tells that there is something, not how much: planned 2, missed 0 and notations 1 give
  // two dots.
  const dots = DOTS.filter((dot) => counts?.[dot]);
  return (
    <Touchable
      role="tab"
      label={dayLabel(day, isToday, dots)}
      aria-selected={selected}
      tabIndex={dayStop(selected)}
      onPress={onPress}
      style={styles.cell}
    >
      <View style={[styles.box, isToday && styles.today, selected && styles.selected]}>
        <Text variant="h7" color={selected ? white : undefined} maxFontSizeMultiplier={1.3}>
          {dayjs(day).date()}
        </Text>
      </View>
      <View style={styles.dots}>
        {dots.map((dot) => (
          <View key={dot} style={[styles.dot, { backgroundColor: calendar[dot] }]} />
        ))}
      </View>
    </Touchable>
  );
}

/**
 * The row of dots keeps its height when empty, so the numbers of a week stay level.
 */
const styles = StyleSheet.create({
  cell: { flex: 1, alignItems: 'center', justifyContent: 'center', gap: 3 },
  box: { width: 35, height: 35, alignItems: 'center', justifyContent: 'center', borderRadius: brand.pillRadius },
  today: { borderWidth: 1, borderColor: calendar.stripDay },
  selected: { backgroundColor: calendar.stripDay },
  dots: { height: 6, flexDirection: 'row', gap: 3 },
  dot: { width: 6, height: 6, borderRadius: 3 },
});
