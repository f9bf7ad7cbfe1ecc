import type * as Phone from './calendar';
import { toICalendar } from './iCalendar';

const KEEP_FILE_MS = 60_000;

/** A browser has no calendar, so the event is offered as a file that any calendar opens. */
export const presentEvent: typeof Phone.presentEvent = async (event) => {
  const link = document.createElement('a');
  link.href = URL.createObjectURL(new Blob([toICalendar(event)], { type: 'text/calendar' }));
  link.download = `${event.title.replace(/[^\p{L}\d]+/gu, ' ').trim() || 'event'}.ics`;
  link.click();
  setTimeout(() => URL.revokeObjectURL(link.href), KEEP_FILE_MS);
  return true;
};

export const checkCalendarPermission: typeof Phone.checkCalendarPermission = async () => true;
