/*
 * Draws two calendar strips over the same 48 weeks, the first with diary counts and a day that can
 * be chosen, the second with neither. Both get the same small store, so a request for today
 * reaches the two of them.
 */
import dayjs from 'dayjs';
import { useState } from 'react';
import { addDays, daysBetween, mondayOf, today } from '@/lib/days';
import { TopBar } from '@/ui/bars/TopBar';
import { CalendarDatesView } from '@/ui/calendar/CalendarDatesView';
import { Screen } from '@/ui/layout/Screen';
import { Text } from '@/ui/text/Text';

function demoDays() {
  // The 336 days start on a Monday 300 to 306 days back, so they run on for 29 to 35 days after
  // today.
  const first = mondayOf(addDays(today(), -300));
  const calendarDates = Array.from({ length: 48 * 7 }, (_, index) => {
    const key = addDays(first, index);
    return { key, weekday: dayjs(key).format('ddd'), dayOfMonth: dayjs(key).format('D') };
  });
  const everything = { performed: 1, notations: 2, bookings: true, planned: 1, queued: 1, missed: 1 };
  const counts = [
    { performed: 2 },
    { planned: 1 },
    { notations: 0 },
    everything,
    { missed: 1 },
    { performed: 1, bookings: 1 },
  ];
  // The six samples repeat along the days: index 3 gets everything, and index 6 starts again with
  // two performed.
  const diaryOverview = Object.fromEntries(calendarDates.map(({ key }, index) => [key, counts[index % counts.length]]));
  return { calendarDates, diaryOverview, todayIndex: daysBetween(first, today()) };
}

/** The diary's strip over the booking lists' plainer one. */
export function DayStripPage() {
  // The function itself is passed, not its result, so later renders keep the first list and its
  // todayIndex.
  const [{ diaryOverview, ...days }] = useState(demoDays);
  const [day, setDay] = useState('');
  const [setToToday, setFlag] = useState(false);
  const nothing = () => {};
  const store = {
    setToToday,
    requestToday: () => setFlag(true),
    acknowledgeToday: () => setFlag(false),
    updateCalendar: nothing,
  };

  return (
    <Screen>
      <TopBar title="Day strip" />
      <CalendarDatesView
        {...days}
        store={store}
        diaryOverview={diaryOverview}
        selectedDate={day}
        toggleCalendar={nothing}
        onDateSelected={setDay}
      />
      <Text align="center" style={{ marginVertical: 20 }}>
        Selected: {day}
      </Text>
      <CalendarDatesView
        {...days}
        store={store}
        disablePastDates
        hideMonth
        hideTodayButton
        selectedDate={undefined}
        onDateSelected={nothing}
      />
    </Screen>
  );
}
