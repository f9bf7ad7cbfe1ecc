import { useEffect, useEffectEvent } from 'react';
import { StyleSheet, View } from 'react-native';
import { brand } from '@/config/style';
import { strings } from '@/i18n/strings';
import { afterPaint } from '@/lib/afterPaint';
import { type Day, today } from '@/lib/days';
import { reloadSelectedDay, selectCalendarDate, updateCalendar } from '@/store/calendar/calendar';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { usePainted } from '@/ui/layout/usePainted';
import { LongRows } from '@/ui/lists/LongRows';
import { entryKey } from '../../entries';
import { EntryCard } from '../cards/EntryCard';
import { DayStrip } from '../DayStrip';
import { AddCalendarCard } from '../sheet/AddCalendarCard';
import { LogFooter } from './LogFooter';
import { useSelectedDay } from './useSelectedDay';

const DAYS_PAST = 300;
const DAYS_PAST_ON_A_NEW_DAY = 30;

interface Props {
  variant: 'generic' | 'marvo';
  isBelow?: boolean;
  showScore?: boolean;
  toggleCalendar?: () => void;
}

/** The activity log as a strip of days over the cards of the chosen one. */
export function WeekLog({ variant, isBelow, showScore, toggleCalendar }: Props) {
  const dispatch = useAppDispatch();
  const dates = useAppSelector((state) => state.training.dates);
  const todayIndex = useAppSelector((state) => state.training.todayIndex) ?? 0;
  const diary = useAppSelector((state) => state.training.diary);
  const { day, entries } = useSelectedDay();
  // What is out of sight must not hold up the first frame.
  const drawsCards = usePainted(!isBelow);

  // An app left open over midnight moves on at its next drawing, so this looks after every one.
  const checkDay = useEffectEvent(() => {
    // Behind a popup that opens with the app, the strip does not ask for its first days.
    if (dates.length === 0) void dispatch(updateCalendar(false, DAYS_PAST));
    else if (dates[todayIndex]?.key !== today())
      void dispatch(updateCalendar(true, variant === 'marvo' ? DAYS_PAST : DAYS_PAST_ON_A_NEW_DAY));
  });
  useEffect(() => checkDay());

  const select = (date: Day) => {
    // The day that is on show already need not wait for its reload to be drawn.
    if (date === day) afterPaint(() => dispatch(reloadSelectedDay()));
    else void dispatch(selectCalendarDate(date));
  };

  return (
    <View style={styles.log}>
      <DayStrip
        heading={strings('home.activity_log')}
        calendarDates={dates}
        todayIndex={todayIndex}
        selectedDate={day}
        diaryOverview={diary}
        daysPast={DAYS_PAST}
        onDateSelected={select}
        toggleCalendar={toggleCalendar}
      />
      <View style={styles.cards}>
        {variant === 'marvo' ? <AddCalendarCard date={day} /> : null}
        <LongRows
          items={drawsCards ? entries : []}
          renderRow={(entry, index) => (
            <EntryCard
              key={entryKey(entry, index)}
              activity={entry}
              variant={variant}
              selectedDate={day}
              showScore={showScore}
            />
          )}
        />
        <LogFooter day={day} empty={entries.length === 0} />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  log: { flexGrow: 1, backgroundColor: brand.colors.page_background },
  cards: { minHeight: 200, gap: 10, paddingHorizontal: 16, paddingTop: 20, paddingBottom: 24 },
});
