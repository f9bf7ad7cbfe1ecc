import type { Day } from '@/lib/days';
import { isLike, traceOf } from '../once/traces';
import type { RootState } from '../types';
import { fieldsOf } from './saveWorkoutOnce';
import { draftKey } from './saving';

/** Whether the diary shows the current workout as it stands: it has arrived, and only the answer to its save was lost. */
export function isDraftStored(state: RootState): boolean {
  const { currentWorkout, draftNumber, calendarNotations } = state.training;
  const trace = traceOf(state, `workout ${draftKey(draftNumber)}`);
  if (!currentWorkout || !trace) return false;
  const sameDay = calendarNotations[trace.fields.date as Day] ?? [];
  return sameDay.some(({ data }) => isLike({ ...trace, fields: fieldsOf(currentWorkout) }, data));
}
