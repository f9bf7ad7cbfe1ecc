import { Linking } from 'react-native';

export interface CalendarEvent {
  title: string;
  /** ISO times in UTC. */
  startDate: string;
  endDate: string;
  notes?: string;
  location?: string;
}

// Only this entry point opens the system's form without first being given access to a calendar.
const calendar = () => import('expo-calendar/legacy');

/** Opens the system's form for a new event, which the member saves or cancels. False when it did not open. */
export async function presentEvent(event: CalendarEvent): Promise<boolean> {
  try {
    await (await calendar()).createEventInCalendarAsync(event);
    return true;
  } catch {
    return false;
  }
}

async function requestCalendarPermission(): Promise<true | undefined> {
  if ((await (await calendar()).requestCalendarPermissionsAsync()).granted) return true;
  await Linking.openSettings();
  return undefined;
}

/** Asks for the calendar if need be, and opens the app's settings after a no. False when the device has none. */
export async function checkCalendarPermission(): Promise<boolean | undefined> {
  try {
    const { granted } = await (await calendar()).getCalendarPermissionsAsync();
    return granted || (await requestCalendarPermission().catch(() => undefined));
  } catch {
    return false;
  }
}
