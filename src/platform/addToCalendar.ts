import { type CalendarEvent, checkCalendarPermission, presentEvent } from './calendar';

/** Opens the system's form for a new event. If it does not open, the app may lack the right to. */
export async function addToCalendar(event: CalendarEvent): Promise<void> {
  if (!(await presentEvent(event))) await checkCalendarPermission();
}
