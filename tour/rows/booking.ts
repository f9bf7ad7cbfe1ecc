import { addDays, today } from '@/lib/days';
import { classId, demoIndex, units } from '../../sandbox/booking/classIds';
import type { TourRow, TourStore } from '../types';

const classOf = (name: keyof typeof demoIndex, daysAhead = 1) => ({
  businessUnitId: units.granholm,
  activityId: classId(units.granholm, addDays(today(), daysAhead), demoIndex[name]),
});

/** Only Brekko's members have a booking tab. Sorvik's connect their gym first. */
const connected =
  <Params>(params: Params) =>
  async ({ dispatch }: TourStore) => {
    const { connectToGym, triggerImports } = await import('@/store/home/imports/actions');
    await dispatch(connectToGym(37, 'me', 'demo-password'));
    // What the gym hands over is announced, which is to be over when the screen opens.
    await dispatch(triggerImports());
    return params;
  };

const gyms = [
  { id: units.bjorkvik, name: 'Björkvik' },
  { id: units.granholm, name: 'Granholm' },
];

export const booking: TourRow[] = [
  { name: 'booking-start', edition: 'brekko', route: 'brp_booking_start', in: 'brpbooking', shows: 'Group classes' },
  { name: 'booking-overview', edition: 'brekko', route: 'brp_booking_overview', shows: 'Yoga and pilates' },
  { name: 'booking-calendar', edition: 'brekko', route: 'brp_booking_calendar', shows: 'Granholm' },
  { name: 'booking-class', edition: 'brekko', route: 'brp_booking', params: classOf('free'), shows: 'Book' },
  { name: 'booking-class-booked', edition: 'brekko', route: 'brp_booking', params: classOf('booked'), shows: 'Cancel' },
  {
    name: 'booking-class-new',
    edition: 'brekko',
    who: 'new',
    route: 'brp_booking',
    params: classOf('free'),
    shows: 'Book',
  },
  {
    name: 'booking-class-queued',
    edition: 'brekko',
    route: 'brp_booking',
    params: classOf('queued'),
    shows: 'Leave the queue',
  },
  {
    name: 'booking-class-queue',
    edition: 'brekko',
    route: 'brp_booking',
    params: classOf('emptyQueue', 2),
    shows: 'Line up',
  },
  { name: 'booking-class-full', edition: 'brekko', route: 'brp_booking', params: classOf('full'), shows: 'Book' },
  { name: 'booking-filter', edition: 'brekko', route: 'brp_filter', shows: 'Workout type' },
  { name: 'booking-filter-types', edition: 'brekko', route: 'brp_filter_workout_type', shows: 'Workout type' },
  { name: 'booking-filter-instructors', edition: 'brekko', route: 'brp_filter_instructor', shows: 'Instructors' },
  {
    name: 'booking-terms',
    edition: 'brekko',
    route: 'brp_user_terms',
    params: { onAccepted() {} },
    shows: 'Cancelling',
  },
  {
    name: 'booking-calendar-gyms',
    edition: 'sorvik',
    route: 'brp_booking_calendar',
    params: connected({}),
    shows: 'Granholm',
  },
  {
    name: 'booking-filter-gyms',
    edition: 'sorvik',
    route: 'brp_filter',
    params: connected(undefined),
    shows: 'Home gym',
  },
  {
    name: 'booking-filter-gym',
    edition: 'sorvik',
    route: 'brp_filter_gym',
    params: connected({ gyms, homeGym: gyms[1] }),
    shows: 'Björkvik',
  },
];
