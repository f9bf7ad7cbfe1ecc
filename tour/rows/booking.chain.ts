/*
 * Lists the tour's rows for a gym chain's bookings. A row names an edition, a route and a text
 * that its screen shows, and may add another member or params for the route. The params are a
 * ready object or, for the booking limit, a function that takes the store and first brings the
 * member into the right state. Class ids are worked out from a date and a place in the day, so the
 * rows hold on whatever day the tour runs.
 */
import { addDays, today } from '@/lib/days';
import { classId, sought } from '../../sandbox/booking/chain/timetable';
import type { TourRow, TourStore } from '../types';

/** The class at this place of a day of the demo member's gym: tomorrow's, unless it says otherwise. */
const classAt = (index: number, date = addDays(today(), 1)) => ({
  bookingIdCompound: `204p${classId(date, index)}`,
  date,
});

/** The demo member has three classes, and may hold five. */
async function beyondLimit({ getState }: TourStore) {
  // Imported here so that reading the list of rows does not load the booking store.
  const { bookClass } = await import('@/store/booking/chain/classBooking');
  const { selectChainNumber } = await import('@/store/gym/selectors');
  const member = selectChainNumber(getState()) ?? 0;
  // These two join the three that the member has and make five, so the class returned next is one
  // too many. They are booked one after the other, and that class lies four days ahead, apart from
  // both.
  for (const index of [41, 43]) await bookClass(member, classAt(index).bookingIdCompound);
  return classAt(41, addDays(today(), 4));
}

/**
 * Calls of classAt in the rows fix their date as this module loads, while beyondLimit is passed
 * uncalled and books later. It books class 41 of tomorrow, the one that chain-class shows with
 * 'Book', so that row counts on the booking not having been made.
 */
export const chain: TourRow[] = [
  { name: 'chain-home', edition: 'fendra', route: 'fendrahomestart', shows: 'Welcome' },
  { name: 'chain-home-new', edition: 'kelstad', who: 'new', route: 'fendrahomestart', shows: 'Book here' },
  { name: 'chain-classes', edition: 'fendra', route: 'fendrabookingsStart', shows: 'Harbour |' },
  { name: 'chain-classes-no-gym', edition: 'fendra', who: 'new', route: 'fendrabookingsStart', shows: 'Choose a gym' },
  { name: 'chain-class-calendar', edition: 'fendra', route: 'fendra_booking_calendar', shows: 'Harbour |' },
  {
    name: 'chain-bookings',
    edition: 'fendra',
    route: 'fendrabookingsStart',
    params: { screen: 'MyBookings' },
    shows: 'Learn to lift',
  },
  { name: 'chain-class', edition: 'fendra', route: 'fendra_booking', params: classAt(41), shows: 'Book' },
  {
    name: 'chain-class-queue',
    edition: 'fendra',
    route: 'fendra_booking',
    params: classAt(40 + sought.queued),
    shows: 'Line up',
  },
  {
    name: 'chain-class-booked',
    edition: 'fendra',
    route: 'fendra_booking',
    params: classAt(45),
    shows: 'Add to phone calendar',
  },
  {
    name: 'chain-class-limit',
    edition: 'fendra',
    route: 'fendra_booking',
    params: beyondLimit,
    shows: 'Read the booking rules',
  },
  {
    name: 'chain-personal-training',
    edition: 'fendra',
    route: 'fendra_booking',
    params: { isPersonal: true, index: 0 },
    shows: 'Nora Falk',
  },
  {
    name: 'chain-own-class',
    edition: 'fendra',
    route: 'fendra_my_booking',
    params: { index: 0 },
    shows: 'Add to phone calendar',
  },
  { name: 'chain-booking-rules', edition: 'fendra', route: 'fendraBookingInfoLightbox', shows: 'Booking rules' },
  { name: 'chain-filter', edition: 'fendra', route: 'fendra_filter', shows: '(Harbour)' },
  { name: 'chain-filter-gym', edition: 'fendra', route: 'fendra_filter_gym', shows: 'Old Town' },
  { name: 'chain-filter-type', edition: 'fendra', route: 'fendra_filter_workout_type', shows: 'Yoga Flow' },
  { name: 'chain-filter-instructor', edition: 'fendra', route: 'fendra_filter_instructor', shows: 'Clara Winter' },
];
