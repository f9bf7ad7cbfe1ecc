import type { Day } from '@/lib/days';
import { isLeftBy, shows, traceOf } from '../once/traces';
import type { RootState } from '../types';
import { draftKey } from './saving';

/** Whether the diary shows all that the current workout holds, since only the answer to its save was lost. */
export function isDraftStored(state: RootState): boolean {
  const { currentWorkout, draftNumber, calendarNotations } = state.training;
  const sent = traceOf(state, `workout ${draftKey(draftNumber)}`);
  // Without a time it might be any other workout of that day, such as a watch's.
  if (!currentWorkout || !sent?.fields.duration) return false;
  // The time is no part of the draft, and of the activity only the name comes back.
  const { duration, activity_id, ...draft } = currentWorkout;
  const typed = Object.entries(draft).filter(([, value]) => (Array.isArray(value) ? value.length > 0 : value));
  const sameDay = calendarNotations[sent.fields.date as Day] ?? [];
  return sameDay.some(({ data }) => isLeftBy(sent, data) && shows(data, Object.fromEntries(typed)));
}
