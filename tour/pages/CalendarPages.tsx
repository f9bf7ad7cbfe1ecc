/*
 * Sample pages for the calendar: bookings, the month view, the sheet for adding an activity, and
 * earned achievements. The bookings page puts fixed demo data in BookingContext and has a small
 * navigator of its own, so a pressed card can open a screen that names what it was asked for. The
 * other pages mount one component each, or emit an app event for a listener to answer.
 */
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { useState } from 'react';
import type { BookingRecord, Participation } from '@/api/booking/chain/records';
import { MonthLog } from '@/features/calendar/components/log/MonthLog';
import { AddCalendarActivityModal } from '@/features/calendar/components/sheet/AddCalendarActivityModal';
import { FendraMyTraining } from '@/features/calendar/screens/MyTrainingScene';
import { BookingContext, type Bookings } from '@/features/common/BookingContext';
import { appEvents } from '@/lib/appEvents';
import { addDays, today } from '@/lib/days';
import type { RouteParams, ScreenProps } from '@/navigation/types';
import { TopBar } from '@/ui/bars/TopBar';
import { Screen } from '@/ui/layout/Screen';
import { EmptyState } from '@/ui/lists/EmptyState';
import { RefreshableScrollView } from '@/ui/lists/RefreshableScrollView';

/**
 * Fills in a booking from a few fields. `fields` is spread last, so a given date replaces today's;
 * a given `name` sits on the booking itself and leaves the activity's name as 'Class'.
 */
function booked(center: number, id: number, activityType: string, fields: Partial<BookingRecord>): Participation {
  const booking = { bookingId: { center, id }, activity: { activityType, name: 'Class' }, date: today(), ...fields };
  return { state: 'BOOKED', duration: 45, booking };
}

/** The two personal trainings have the same id, at different centres. */
const demoBookings = (): Bookings => ({
  userBookings: [
    booked(1, 40, 'CLASS_BOOKING', { name: 'Indoor cycling' }),
    booked(2, 41, 'CLASS_BOOKING', { name: 'Yoga flow', date: addDays(today(), 2) }),
  ],
  personalBookings: [
    booked(1, 7, 'STAFF_BOOKING', { instructorNames: 'Nora Falk', date: addDays(today(), 1) }),
    booked(2, 7, 'STAFF_BOOKING', { instructorNames: ['Jonas Berg'] }),
  ],
  centers: [
    { centerId: 1, webName: 'Fendra Harbour' },
    { centerId: 2, webName: 'Fendra Old Town' },
  ],
  centerStates: {},
});

const Stack = createNativeStackNavigator<RouteParams>();

/** Names the booking that a card has asked for. */
function OpenedBooking({ route: { params } }: ScreenProps<'fendra_booking'>) {
  // The two kinds of params are told apart by the presence of `isPersonal`. A personal training is
  // found by its position, as its id alone is ambiguous: index 1 is the one at centre 2. The demo
  // data is built anew here, but in the same order, so the position still fits. Instructor names
  // may be a string or an array, and an array is joined with commas by the template.
  const text =
    'isPersonal' in params
      ? `Personal training with ${demoBookings().personalBookings[params.index]?.booking.instructorNames}`
      : `Class ${params.bookingIdCompound}`;
  return (
    <Screen>
      <TopBar title="Booking" />
      <EmptyState icon="booking_calendar" text={text} />
    </Screen>
  );
}

/**
 * The first screen added is the one shown first. The second must keep the name 'fendra_booking',
 * which is the route its params are typed for.
 */
export function FendraBookingsPage() {
  return (
    <BookingContext value={demoBookings()}>
      <Stack.Navigator screenOptions={{ headerShown: false }}>
        <Stack.Screen
          name="trainingStart"
          component={FendraMyTraining}
          initialParams={{ initialRouteName: 'Calendar' }}
        />
        <Stack.Screen name="fendra_booking" component={OpenedBooking} />
      </Stack.Navigator>
    </BookingContext>
  );
}

export function MonthPage() {
  return (
    <Screen edges={['top']}>
      <TopBar title="Month view" />
      <RefreshableScrollView>
        <MonthLog variant="marvo" />
      </RefreshableScrollView>
    </Screen>
  );
}

export function AddSheetPage({ inline }: { inline?: boolean }) {
  // Starts open, so the sheet is there as soon as the page is drawn. Closing it uncovers the
  // button that opens it again.
  const [open, setOpen] = useState(true);
  return (
    <Screen>
      <TopBar title="Add sheet" />
      <EmptyState icon="add" action={{ text: 'Open', onPress: () => setOpen(true) }} />
      <AddCalendarActivityModal inline={inline} displayModal={open} onClose={() => setOpen(false)} />
    </Screen>
  );
}

export const InlineAddSheetPage = () => <AddSheetPage inline />;

const achievements = [
  { ref_id: 1, title: 'First steps', message: 'You have logged your first workout.' },
  { ref_id: 2, title: 'Early bird', message: 'Up and running before seven.' },
];
/**
 * The event carries a JSON string, not an object, so the achievements are serialized here. The
 * page shows nothing of them itself.
 */
const earn = () => appEvents.emit('activityLogged', JSON.stringify({ achievements }));

export function AchievementsPage() {
  return (
    <Screen>
      <TopBar title="Earned achievements" />
      <EmptyState icon="star" action={{ text: 'Earn two', onPress: earn }} />
    </Screen>
  );
}
