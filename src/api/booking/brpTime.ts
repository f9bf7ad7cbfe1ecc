import { type Day, dayToDate } from '@/lib/days';

/** The start of a day as the booking system reads times, in every language: "Mon Dec 21 2026 00:00:00 GMT+0100". */
export const brpTime = (day: Day): string => String(dayToDate(day)).replace(/ \(.*/, '');
