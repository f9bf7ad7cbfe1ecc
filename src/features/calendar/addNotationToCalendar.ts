/*
 * Turns a diary entry into a calendar event and passes it to the device calendar.
 */
import dayjs from 'dayjs';
import { lengthInWords } from '@/features/common/lengthInWords';
import { addToCalendar } from '@/platform/addToCalendar';
import type { CalendarEvent } from '@/platform/calendar';
import { type CardData, cardTitle } from './entries';

const HOUR_SECONDS = 3600;

/** An entry has no time of day, so its event starts at noon. */
export function calendarEventOf(data: CardData): CalendarEvent {
  const start = dayjs(data.date).hour(12);
  // A duration of 0 or none counts as one hour, so the event never has zero length: 2700 seconds
  // end at 12:45, and 0 at 13:00.
  const end = start.add(data.duration || HOUR_SECONDS, 'second');
  return {
    title: data.duration ? `${cardTitle(data)}, ${lengthInWords(data.duration)}` : cardTitle(data),
    startDate: start.toISOString(),
    endDate: end.toISOString(),
    notes: data.coach_instruction,
  };
}

export const addNotationToCalendar = (data: CardData): Promise<void> => addToCalendar(calendarEventOf(data));
