import { Fragment, type ReactElement, type ReactNode, useRef, useState } from 'react';
import { type FlatList, StyleSheet, View } from 'react-native';
import { DayStrip } from '@/features/calendar/components/DayStrip';
import { strings } from '@/i18n/strings';
import type { Day } from '@/lib/days';
import type { ClassFilter } from '@/store/booking/classFilter';
import { calendarDates } from '@/store/calendar/calendarDates';
import { Hairline } from '@/ui/layout/Hairline';
import { List } from '@/ui/lists/List';
import type { ListStates } from '@/ui/lists/listBehaviour';
import { useToday } from '@/ui/useNow';
import { applyFilters, countFilters, type Listed } from '../classFilter';
import { BOOKING_ROW_HEIGHT } from './BookingRow';

const DAYS_AHEAD = 365;

interface Props<Item> extends Pick<ListStates, 'loading' | 'failed' | 'onRefresh'> {
  /** The classes of the chosen day. */
  classes: readonly Item[];
  filter: ClassFilter;
  clearFilter: () => void;
  renderClass: (item: Item) => ReactElement;
  /** Those that have ended stand first, and the list opens below them. */
  isOver?: (item: Item) => boolean;
  day: Day;
  onDay: (day: Day) => void;
}

/** The rows that a list holds above the place where it opens. */
function RowsAbove({ children, onHeight }: { children: ReactNode; onHeight: (height: number) => void }) {
  const isPlaced = useRef(false);
  return (
    <View
      onLayout={({ nativeEvent }) => {
        if (!isPlaced.current) onHeight(nativeEvent.layout.height);
        isPlaced.current = true;
      }}
    >
      {children}
    </View>
  );
}

/** A strip of the coming days over the classes of the chosen one that pass the filter. */
export function ClassCalendar<Item extends Listed & { id: number | string }>(props: Props<Item>) {
  const { classes, filter, clearFilter, renderClass, isOver, day, onDay, ...states } = props;
  const now = useToday();
  // The whole year of days is built once, and again when the app is still open on the next day.
  const [strip, setStrip] = useState(() => ({ now, ...calendarDates(0, DAYS_AHEAD, now) }));
  if (strip.now !== now) setStrip({ now, ...calendarDates(0, DAYS_AHEAD, now) });

  const list = useRef<FlatList<Item>>(null);
  const shown = applyFilters(classes, filter);
  const next = isOver ? shown.findIndex((one) => !isOver(one)) : 0;
  const above = shown.slice(0, Math.max(0, next));

  const isFilteredOut = classes.length > 0 && countFilters(filter) > 0;
  const empty = isFilteredOut
    ? {
        text: strings('vdl.booking.no_results_with_filter'),
        action: { text: strings('vdl.booking.clear_filter_button'), onPress: clearFilter },
      }
    : { text: strings('vdl.booking.no_results') };

  return (
    <View style={styles.fill}>
      <DayStrip
        calendarDates={strip.dates}
        todayIndex={strip.todayIndex}
        selectedDate={day}
        disablePastDates
        onDateSelected={onDay}
      />
      <List
        {...states}
        rowHeight={BOOKING_ROW_HEIGHT}
        // Another day opens at its own beginning.
        key={day}
        ref={list}
        data={shown.slice(above.length)}
        ListHeaderComponent={
          above.length > 0 ? (
            <RowsAbove onHeight={(offset) => list.current?.scrollToOffset({ offset, animated: false })}>
              {above.map((one) => (
                <Fragment key={one.id}>
                  {renderClass(one)}
                  <Hairline />
                </Fragment>
              ))}
            </RowsAbove>
          ) : null
        }
        keyExtractor={({ id }) => String(id)}
        renderItem={({ item }) => renderClass(item)}
        ItemSeparatorComponent={Hairline}
        empty={{ icon: 'booking_calendar', ...empty }}
      />
    </View>
  );
}

const styles = StyleSheet.create({ fill: { flex: 1 } });
