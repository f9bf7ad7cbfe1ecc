import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent, useState } from 'react';
import type { Day } from '@/lib/days';
import { initFullCalendar, updateFullCalendar } from '@/store/calendar/calendar';
import { useAppDispatch } from '@/store/hooks';

/** Months that are only swiped past are not loaded. */
const MONTH_REST_MS = 500;

/** Keeps the counts loaded around the month in view. Returns the function that is told of another month. */
export function useMonthLoads(selectedDate: Day): (month: Day) => void {
  const dispatch = useAppDispatch();
  const focused = useIsFocused();
  const [month, setMonth] = useState(selectedDate);

  // The calendar also turns by itself, when a day of another month is chosen.
  const selectedMonth = selectedDate.slice(0, 7);
  const [followed, setFollowed] = useState(selectedMonth);
  if (selectedMonth !== followed) {
    setFollowed(selectedMonth);
    if (month.slice(0, 7) !== selectedMonth) setMonth(selectedDate);
  }

  const start = useEffectEvent(() => dispatch(initFullCalendar(selectedDate)));
  useEffect(() => void start(), []);

  useEffect(() => {
    const timer = setTimeout(() => dispatch(updateFullCalendar(month, false)), MONTH_REST_MS);
    return () => clearTimeout(timer);
  }, [month, dispatch]);

  // Every change to the diary reloads all stored days, so those that were swiped through are let go.
  const trim = useEffectEvent(() => dispatch(updateFullCalendar(month, true)));
  useEffect(() => {
    if (!focused) void trim();
  }, [focused]);

  return setMonth;
}
