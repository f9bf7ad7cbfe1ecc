import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { brand } from '@/config/style';
import type { Day } from '@/lib/days';
import { DayCell } from './DayCell';
import { StripHeader } from './StripHeader';
import { type DayCounts, hasAnyMarker, needsRelabel, pageOf, type StripDay, WEEK, weekTitle } from './stripDays';
import { type StripStore, useStripStore } from './useStripStore';
import { WeekPager } from './WeekPager';

export interface CalendarDatesViewProps {
  /** Whole weeks, from a Monday to a Sunday. */
  calendarDates: readonly StripDay[];
  todayIndex: number;
  selectedDate: Day | undefined;
  /** May be called again with the day that is selected already. */
  onDateSelected: (day: Day) => void;
  diaryOverview?: Readonly<Partial<Record<Day, DayCounts>>>;
  disablePastDates?: boolean;
  hideTodayButton?: boolean;
  hideMonth?: boolean;
  heading?: string;
  /** Adds a calendar button, which calls it. */
  toggleCalendar?: () => void;
  daysPast?: number;
}

/** The strip of days, a week to a page. Its owner holds the chosen one. */
export function CalendarDatesView(props: CalendarDatesViewProps & { store: StripStore }) {
  const { calendarDates: days, todayIndex, onDateSelected, disablePastDates = false } = props;
  const today = days[todayIndex]?.key;
  const held = days.findIndex(({ key }) => key === props.selectedDate);
  // Today is marked until a day is chosen.
  const selectedIndex = held < 0 ? todayIndex : held;
  const selected = days[selectedIndex];

  // A new record turns to its page; an old list or another one leaves no way to scroll along.
  const place = { index: selectedIndex, today, page: pageOf(selectedIndex), animated: false };
  const [target, setTarget] = useState(place);
  if (target.index !== selectedIndex || target.today !== today) {
    setTarget({ ...place, animated: target.today === today });
  }

  const select = (index: number) => {
    const day = days[index];
    if (!day) return;
    // Also for the day that is chosen already, whose page may have been left half way.
    if (index === selectedIndex) setTarget({ ...place, animated: true });
    onDateSelected(day.key);
  };
  const isDisabled = (index: number) => disablePastDates && index < todayIndex;
  const turnTo = (page: number) => {
    if (page !== target.page) select(page === pageOf(todayIndex) ? todayIndex : page * WEEK);
  };
  const step = (by: number) => {
    if (!isDisabled(selectedIndex + by)) select(selectedIndex + by);
  };

  // Goes by the list's contents: an owner may well hand over an equal list at each drawing.
  const listId = `${days[0]?.key} ${days[0]?.weekday} ${days.length} ${todayIndex}`;
  const knownToday = useRef(today);
  const reportToday = useEffectEvent((_listId: string) => {
    // When today has moved, the selection starts over on it.
    const hasMoved = knownToday.current !== today;
    knownToday.current = today;
    if (today && (hasMoved || selectedIndex === todayIndex)) onDateSelected(today);
  });
  useEffect(() => reportToday(listId), [listId]);

  useStripStore(props.store, {
    daysPast: props.daysPast,
    needsRelabel: () => needsRelabel(days, selectedIndex),
    scrollToToday: () => select(todayIndex),
  });

  const hasMarkers = hasAnyMarker(props.diaryOverview);
  const renderWeek = (page: number) => (
    <View role="tablist" style={styles.week}>
      {days.slice(page * WEEK, (page + 1) * WEEK).map((day, weekday) => {
        const index = page * WEEK + weekday;
        return (
          <DayCell
            key={day.key}
            day={day}
            when={index === todayIndex ? 'today' : index < todayIndex ? 'past' : 'future'}
            counts={props.diaryOverview?.[day.key]}
            hasMarkers={hasMarkers}
            selected={index === selectedIndex}
            disabled={isDisabled(index)}
            onPress={() => select(index)}
          />
        );
      })}
    </View>
  );

  return (
    <View style={styles.strip}>
      <StripHeader
        heading={props.heading}
        title={selected && !props.hideMonth ? weekTitle(selected.key) : undefined}
        onToday={props.hideTodayButton ? undefined : () => select(todayIndex)}
        toggleCalendar={props.toggleCalendar}
      />
      <WeekPager
        pages={days.filter((_, index) => index % WEEK === 0).map(({ key }) => key)}
        target={target}
        renderPage={renderWeek}
        onPage={turnTo}
        onStep={step}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  strip: {
    ...brand.styles.barShadow,
    backgroundColor: brand.colors.container_background,
  },
  week: { height: 85, flexDirection: 'row', gap: 4, paddingTop: 8, paddingHorizontal: 6 },
});
