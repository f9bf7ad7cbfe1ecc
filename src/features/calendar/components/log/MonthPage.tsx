import dayjs from 'dayjs';
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { brand } from '@/config/style';
import { dateText } from '@/i18n/dates';
import { addDays, type Day, daysBetween, mondayOf } from '@/lib/days';
import { capitalize } from '@/lib/text';
import { WEEK } from '@/ui/calendar/stripDays';
import { Text } from '@/ui/text/Text';

const weekFrom = (monday: Day) => Array.from({ length: WEEK }, (_, index) => addDays(monday, index));

/** The weeks of the month that begins on `first`, from Monday, without the days of its neighbours. */
export function MonthPage({ first, renderDay }: { first: Day; renderDay: (day: Day) => ReactNode }) {
  const start = mondayOf(first);
  const weekCount = Math.ceil((daysBetween(start, first) + dayjs(first).daysInMonth()) / WEEK);
  const mondays = Array.from({ length: weekCount }, (_, week) => addDays(start, week * WEEK));

  return (
    <View style={styles.page}>
      <View aria-hidden style={styles.names}>
        {weekFrom(start).map((day) => (
          <Text key={day} size={12} align="center" color={brand.colors.black} numberOfLines={1} style={styles.column}>
            {capitalize(dateText(day, 'ddd'))}
          </Text>
        ))}
      </View>
      {mondays.map((monday) => (
        <View key={monday} role="tablist" style={styles.week}>
          {weekFrom(monday).map((day) => (
            <View key={day} style={styles.column}>
              {day.slice(0, 7) === first.slice(0, 7) ? renderDay(day) : null}
            </View>
          ))}
        </View>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  // One height for months of four to six weeks, so that the cards below stay where they are.
  page: { height: 332, paddingHorizontal: 6, paddingBottom: 8 },
  names: { flexDirection: 'row', paddingVertical: 8 },
  week: { flex: 1, flexDirection: 'row' },
  column: { flex: 1 },
});
