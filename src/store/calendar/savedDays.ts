import { addDays, today } from '@/lib/days';
import type { TrainingState } from '../slices/training';

/** Of the days around today, on either side, that a member looks at without a connection. */
const DAYS_SAVED = 7;

/** As it is written to the device: a start reads all of it before it shows anything, and Android no long value at all. */
export function savedDays(training: TrainingState): TrainingState {
  const [first, last] = [addDays(today(), -DAYS_SAVED), addDays(today(), DAYS_SAVED)];
  const near = Object.entries(training.calendarNotations).filter(([day]) => day >= first && day <= last);
  return { ...training, calendarNotations: Object.fromEntries(near) };
}
