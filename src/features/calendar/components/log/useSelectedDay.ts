import { useEffect } from 'react';
import type { NotationRecord } from '@/api/diary/records';
import { hasFailed } from '@/store/busy';
import { diaryOverview, diaryOverviewLoading, selectChosenDay, startDay } from '@/store/calendar/calendar';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { useRetryOnReturn } from '@/ui/lists/useRetryOnReturn';
import { useToday } from '@/ui/useNow';

const NONE: readonly NotationRecord[] = [];

/** The day that is chosen in the activity log, and its entries. A new day starts with today, also with the app open. */
export function useSelectedDay() {
  const dispatch = useAppDispatch();
  const today = useToday();
  const day = useAppSelector((state) => selectChosenDay(state, today)) ?? today;
  const entries = useAppSelector((state) => state.training.calendarNotations[day] ?? NONE);

  useEffect(() => void dispatch(startDay()));
  const countsAreMissing = useAppSelector((state) => hasFailed(state, diaryOverviewLoading));
  useRetryOnReturn(countsAreMissing ? () => dispatch(diaryOverview()) : undefined);
  return { today, day, entries };
}
