/*
 * Lists the rows for the studio screens: membership, payment, receipts, classes and the class
 * filter. Class rows address a demo class by name, which is turned into an id from tomorrow's
 * date, the demo gym and the class's index. The filter pickers and the class result need loaded
 * data, so their params are functions that dispatch a load and throw if it gives nothing.
 */
import { addDays, today } from '@/lib/days';
import { DEMO_GYM, studioClassId, studioIndex } from '../../sandbox/studio/classIds';
import type { TourRow, TourStore } from '../types';

/**
 * Always points at tomorrow, so the id changes from day to day and must not be stored as a fixed
 * value. The name is limited to the keys of `studioIndex`, so a misspelt class fails type
 * checking.
 */
const classOf = (name: keyof typeof studioIndex) => studioClassId(addDays(today(), 1), DEMO_GYM, studioIndex[name]);

/**
 * Called directly in the table, so these ids are worked out when the module loads. `ended` works
 * out its id only when it runs.
 */
const aClass = (name: keyof typeof studioIndex) => ({ id: classOf(name) });

/** Loads what the filter can offer, as its page does before it opens a picker. */
async function choices({ dispatch }: TourStore) {
  const { loadChoices } = await import('@/store/studio/classes');
  const loaded = await dispatch(loadChoices());
  // Stops the three picker rows here instead of opening a picker with nothing to offer.
  if (!loaded) throw new Error('The studio offers no choices');
  return loaded;
}

/**
 * Loads tomorrow's 'queued' class and passes the whole class under the key `one`, where the
 * booking rows pass just an id.
 */
const ended = async ({ dispatch }: TourStore) => {
  const { loadClass } = await import('@/store/studio/classes');
  const one = await dispatch(loadClass(classOf('queued')));
  if (!one) throw new Error('The studio has no such class');
  return { one };
};

/**
 * The receipts row asks for a period that ends today and starts 31 days earlier: on 31 March it
 * starts on 28 February, or on 29 February in a leap year.
 */
export const studio: TourRow[] = [
  { name: 'studio-member', edition: 'pelno', route: 'vdlMember', shows: 'Card access' },
  { name: 'studio-memberships', edition: 'pelno', route: 'vdlAgreement', shows: 'Daytime' },
  { name: 'studio-periods', edition: 'pelno', route: 'vdlAgreementPeriod', shows: '24 months' },
  { name: 'studio-payment', edition: 'pelno', route: 'vdlPayment', shows: 'Invoice' },
  { name: 'studio-gyms', edition: 'pelno', route: 'vdlHomeGym', shows: 'Björkhagen' },
  { name: 'studio-receipts', edition: 'pelno', route: 'vdlReceipts', shows: 'Towels for a month' },
  {
    name: 'studio-send-receipts',
    edition: 'pelno',
    route: 'vdlSendReceipts',
    params: { fromDate: addDays(today(), -31), toDate: today() },
    shows: 'Send receipts',
  },
  { name: 'studio-classes', edition: 'pelno', route: 'vdl_booking_calendar', shows: 'Book a class' },
  { name: 'studio-class', edition: 'pelno', route: 'vdl_booking', params: aClass('free'), shows: 'Book' },
  { name: 'studio-class-booked', edition: 'pelno', route: 'vdl_booking', params: aClass('booked'), shows: 'Cancel' },
  { name: 'studio-class-full', edition: 'pelno', route: 'vdl_booking', params: aClass('full'), shows: 'Line up' },
  {
    name: 'studio-class-called-off',
    edition: 'pelno',
    route: 'vdl_booking',
    params: aClass('calledOff'),
    shows: 'Cancelled',
  },
  {
    name: 'studio-class-result',
    edition: 'pelno',
    route: 'vdl_booking_info_lightbox',
    params: ended,
    shows: 'You have been queued',
  },
  { name: 'studio-filter', edition: 'pelno', route: 'vdl_filter', shows: 'Workout type' },
  { name: 'studio-filter-gyms', edition: 'pelno', route: 'vdl_filter_gym', params: choices, shows: 'Björkhagen' },
  {
    name: 'studio-filter-types',
    edition: 'pelno',
    route: 'vdl_filter_workout_type',
    params: choices,
    shows: 'Yoga flow',
  },
  {
    name: 'studio-filter-instructors',
    edition: 'pelno',
    route: 'vdl_filter_instructor',
    params: choices,
    shows: 'Ebba Holm',
  },
];
