import { addDays, type Day, dayToDate, toDay, today } from '@/lib/days';
import type * as Phone from './healthKit';

const DAYS_HELD = 60;

/** The played phone's own count: another for each day, and always the same for that day. */
const counted = new Map<Day, number>(
  Array.from({ length: DAYS_HELD }, (_, ago) => {
    const day = addDays(today(), -ago);
    return [day, 4000 + ((dayToDate(day).getDate() * 2377) % 9000)];
  }),
);

const listeners = new Set<() => void>();

/** The window's event `healthkit` brings new steps, as a list of `{ end, steps }`. They replace those of their days. */
window.addEventListener('healthkit', (event) => {
  const { detail = [] } = event as CustomEvent<{ end: string | number | Date; steps: number }[]>;
  const days = new Map<Day, number>();
  for (const { end, steps } of detail) days.set(toDay(end), (days.get(toDay(end)) ?? 0) + steps);
  for (const [day, steps] of days) counted.set(day, steps);
  for (const listener of listeners) listener();
});

export const requestStepAccess: typeof Phone.requestStepAccess = async () => true;

export const readDailySteps: typeof Phone.readDailySteps = async (start, end) =>
  [...counted]
    .map(([day, steps]) => ({ end: dayToDate(addDays(day, 1)), steps }))
    .filter((sample) => sample.end > start && sample.end <= end);

export const onNewSteps: typeof Phone.onNewSteps = async (listener) => {
  listeners.add(listener);
  return () => void listeners.delete(listener);
};
