import { useEffect } from 'react';
import type { NotationRecord } from '@/api/diary/records';
import { today } from '@/lib/days';
import { selectChosenDay, startDay } from '@/store/calendar/calendar';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { useInactiveTimeApp } from '@/ui/calendar/useInactiveTimeApp';

const NONE: readonly NotationRecord[] = [];

/** The day that is chosen in the activity log, and its entries. A new day starts with today, also with the app open. */
export function useSelectedDay() {
  const dispatch = useAppDispatch();
  const day = useAppSelector(selectChosenDay) ?? today();
  const entries = useAppSelector((state) => state.training.calendarNotations[day] ?? NONE);

  useEffect(() => void dispatch(startDay()));
  // After a night in the background nothing else may draw the log.
  useInactiveTimeApp(() => dispatch(startDay()));
  return { day, entries };
}
