/*
 * Lays free times out as a table, though the data comes by day: the list's items are row numbers,
 * and each row takes the slot at its index from every column. A tap hands that slot to `onPick`.
 * The heads stand outside the list, so they stay in place while the times scroll, and equal flex
 * shares keep both aligned. The upper rows fade in one after another through `useEntrance`.
 */
import { useEffect, useState } from 'react';
import { Animated, StyleSheet, useWindowDimensions, View } from 'react-native';
import type { Timeslot } from '@/api/booking/purchaseRecords';
import { brand } from '@/config/style';
import { dateText } from '@/i18n/dates';
import { strings } from '@/i18n/strings';
import { capitalize, joinTexts } from '@/lib/text';
import { Touchable } from '@/ui/buttons/Touchable';
import { List } from '@/ui/lists/List';
import type { ListStates } from '@/ui/lists/listBehaviour';
import { nativeDriver } from '@/ui/motion/nativeDriver';
import { useReducedMotion } from '@/ui/motion/useReducedMotion';
import { Text } from '@/ui/text/Text';
import { useToday } from '@/ui/useNow';
import type { DayColumn } from '../brp/freeTimes';

interface Props extends Pick<ListStates, 'loading' | 'failed' | 'onRefresh'> {
  columns: readonly DayColumn[];
  onPick: (slot: Timeslot) => void;
}

/** About a screen of them. The times below are simply there when the member scrolls to them. */
const ENTERING_ROWS = 10;

/** How much a larger text may grow before a time no longer fits a seventh of the screen. */
const useLargestText = () => useWindowDimensions().width / 312;

/** The opacity of a time that appears shortly after the one above it. */
function useEntrance(row: number) {
  // Rows from 10 on, and all rows under reduced motion, are opaque from the start.
  const enters = !useReducedMotion() && row < ENTERING_ROWS;
  // Made once by the initializer, so later renders keep the same animated value and do not restart
  // the fade.
  const [opacity] = useState(() => new Animated.Value(enters ? 0 : 1));
  useEffect(() => {
    // Also covers reduced motion being switched on after the mount: a time that is still faint
    // becomes fully visible at once.
    if (!enters) return opacity.setValue(1);
    // Each row waits 50 ms longer than the one above: row 0 starts at once, row 9 after 450 ms and
    // is done at 850 ms.
    const entrance = { toValue: 1, delay: row * 50, duration: 400, useNativeDriver: nativeDriver };
    Animated.timing(opacity, entrance).start();
  }, [enters, opacity, row]);
  return opacity;
}

function TimeButton({ row, slot, onPick }: { row: number; slot: Timeslot; onPick: Props['onPick'] }) {
  const opacity = useEntrance(row);
  const largestText = useLargestText();
  const { start } = slot.duration;
  // The button shows the time alone, because its column tells the day. The label has to name both,
  // as it is read without the column.
  const time = dateText(start, 'H:mm');
  return (
    <Animated.View style={{ opacity }}>
      <Touchable
        label={joinTexts([capitalize(dateText(start, 'dddd D MMMM')), time])}
        onPress={() => onPick(slot)}
        style={styles.time}
      >
        <Text variant="groupBold" color={brand.colors.primary} numberOfLines={1} maxFontSizeMultiplier={largestText}>
          {time}
        </Text>
      </Touchable>
    </Animated.View>
  );
}

/** Seven days side by side, each with its free times below. Only the rows in sight are drawn. */
export function WeekOfTimes({ columns, onPick, ...states }: Props) {
  const today = useToday();
  // On a screen 390 wide this is 1.25, so text grows by a quarter at most. Heads and times share
  // the limit.
  const largestText = useLargestText();
  // The fullest day sets the number of rows: days with 3, 0 and 5 slots give rows 0 to 4. If no
  // day has a slot there are no rows, and the empty text shows. Without any columns `Math.max`
  // gives -Infinity, which `Array.from` also treats as length 0.
  const rows = Array.from({ length: Math.max(...columns.map(({ slots }) => slots.length)) }, (_, row) => row);
  return (
    <View style={styles.page}>
      <View style={styles.heads}>
        {columns.map(({ day }) => {
          // Days that have passed are dimmed; today keeps the normal colour.
          const color = day < today ? brand.colors.light_text : undefined;
          return (
            <View key={day} style={styles.head}>
              <Text variant="smallBody" color={color} numberOfLines={1} maxFontSizeMultiplier={largestText}>
                {dateText(day, 'ddd')}
              </Text>
              <Text variant="header" color={color} maxFontSizeMultiplier={largestText}>
                {dateText(day, 'DD')}
              </Text>
            </View>
          );
        })}
      </View>
      <List
        {...states}
        data={rows}
        keyExtractor={String}
        renderItem={({ item: row }) => (
          <View style={styles.row}>
            {columns.map(({ day, slots }) => {
              // A shorter day has nothing at this index. Its cell is still drawn, since without it
              // the later days would slide into the wrong column.
              const slot = slots[row];
              return (
                <View key={day} style={styles.cell}>
                  {slot ? <TimeButton row={row} slot={slot} onPick={onPick} /> : null}
                </View>
              );
            })}
          </View>
        )}
        empty={{ icon: 'booking_calendar', text: strings('booking.no_free_times') }}
        contentContainerStyle={styles.list}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: brand.colors.container_background },
  heads: {
    ...brand.styles.barShadow,
    flexDirection: 'row',
    backgroundColor: brand.colors.container_background,
  },
  head: { flex: 1, alignItems: 'center', gap: 2, paddingVertical: 8 },
  list: { paddingVertical: 10 },
  row: { flexDirection: 'row', marginBottom: 10 },
  cell: { flex: 1, paddingHorizontal: 2 },
  time: {
    minHeight: 50,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: brand.controlRadius,
    backgroundColor: brand.colors.tint,
  },
});
