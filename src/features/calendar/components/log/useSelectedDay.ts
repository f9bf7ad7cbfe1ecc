import type { NotationRecord } from '@/api/diary/records';
import { useAppSelector } from '@/store/hooks';

const NONE: readonly NotationRecord[] = [];

/** The day that is chosen in the activity log, and its entries. */
export function useSelectedDay() {
  const day = useAppSelector((state) => state.training.selectedDate) ?? undefined;
  const entries = useAppSelector((state) => (day && state.training.calendarNotations[day]) || NONE);
  return { day, entries };
}
