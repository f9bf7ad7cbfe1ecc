import { getCalendars } from 'expo-localization';
import { reportError } from './reports';

const zoneNow = () => getCalendars()[0]?.timeZone ?? undefined;

let zoneAtStart: string | undefined;

/** Call it as the app starts: this module itself may not run before the member is elsewhere. */
export function noteTimeZone(): void {
  zoneAtStart = zoneNow();
}

/**
 * Whether the phone's clock has been put to another time zone since the start. The app's engine goes by that of the start
 * until it is started again. Zones that show the same time, such as Malmö's and Copenhagen's, count as one.
 */
export function isElsewhere(): boolean {
  const zone = zoneNow();
  if (!zone || !zoneAtStart || zone === zoneAtStart) return false;
  const now = new Date();
  const clockIn = (timeZone: string) => now.toLocaleString('en', { timeZone });
  try {
    return clockIn(zone) !== clockIn(zoneAtStart);
  } catch (error) {
    reportError('The time zone is unknown', error);
    return false;
  }
}
