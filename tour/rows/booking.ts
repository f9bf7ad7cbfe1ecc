/*
 * Lists the tour's rows for classes, services, value cards and payment, in the brekko edition and,
 * where there are several gyms to choose from, in sorvik. Some rows have fixed params. Others name
 * a function that connects a gym or looks up what is on sale, and its result becomes the params of
 * the screen. The two lookups throw when the gym has nothing fitting, so a row fails with a clear
 * message and not on a half-filled screen.
 */
import type { WebCategory } from '@/api/booking/records';
import { addDays, today } from '@/lib/days';
import { classId, demoIndex, units } from '../../sandbox/booking/classIds';
import type { TourRow, TourStore } from '../types';

/**
 * Picks a class by the state it is in, such as 'free' or 'queued', and works out its id from gym,
 * date and index. The date is tomorrow's by default; booking-class-queue passes 2 and gets the day
 * after.
 */
const classOf = (name: keyof typeof demoIndex, daysAhead = 1) => ({
  businessUnitId: units.granholm,
  activityId: classId(units.granholm, addDays(today(), daysAhead), demoIndex[name]),
});

/** Only Brekko's members have a booking tab. Sorvik's connect their gym first. */
const connected =
  <Params>(params: Params) =>
  async ({ dispatch }: TourStore) => {
    // Calling connected with params only makes this function. The gym is connected when it is
    // called with the store.
    const { connectToGym, triggerImports } = await import('@/store/me/imports/actions');
    // Awaited first, so that the import below starts with the gym already connected.
    await dispatch(connectToGym(37, 'me', 'demo-password'));
    // What the gym hands over is announced, which is to be over when the screen opens.
    await dispatch(triggerImports());
    // Handed on unchanged, so connected(undefined) connects the gym and opens the filter without
    // params.
    return params;
  };

/**
 * The order counts: booking-filter-gym passes gyms[1], Granholm, as the home gym.
 */
const gyms = [
  { id: units.bjorkvik, name: 'Björkvik' },
  { id: units.granholm, name: 'Granholm' },
];

/**
 * The two categories made with this differ in id, name and product type, and the type has to suit
 * the route that gets it. Their ids, 503 and 504, are also the ones that the lookups below ask
 * for.
 */
const webCategory = (id: number, name: string, productType: WebCategory['productType']): WebCategory => ({
  id,
  name,
  productType,
  description: '',
  sortOrder: id,
  type: 'WEB',
  highlight: false,
  businessUnit: { id: units.granholm, name: 'Granholm' },
});

/** The first service that the gym sells, a free time for it, and a booked one. */
async function demoService() {
  const { BrpShopService } = await import('@/api/booking/BrpShopService');
  const { brpTime } = await import('@/api/booking/brpTime');
  const businessUnit = units.granholm;
  const [service] = await BrpShopService.services(503, businessUnit);
  // Takes the last booking. Without any, slice gives an empty array, serviceBooking is undefined
  // and the next line throws.
  const [serviceBooking] = (await BrpShopService.bookings()).slice(-1);
  if (!service || !serviceBooking) throw new Error('The gym has no services');
  // Needs the id of the service found above, so it cannot run beside that call. The search covers
  // today and the seven days after it.
  const slots = await BrpShopService.freeTimes(service.id, businessUnit, brpTime(today()), addDays(today(), 7));
  // Times without a selectable resource are passed over, as the result has to name one. The
  // default covers a time that has no such list at all.
  const timeslot = slots.find(({ selectableResources = [] }) => selectableResources.length > 0);
  if (!timeslot) throw new Error('The gym has no free times');
  // Three rows share this result: the time finder, the checkout and the booked service.
  return { businessUnit, service, serviceBooking, timeslot, resource: timeslot.selectableResources?.[0] };
}

/**
 * Gives the checkout a value card in place of a service, taking the first product of category 504.
 */
async function demoValuecard() {
  const { BrpShopService } = await import('@/api/booking/BrpShopService');
  const [valuecardProduct] = await BrpShopService.valuecardProducts(504, units.granholm);
  if (!valuecardProduct) throw new Error('The gym has no value cards');
  return { businessUnit: units.granholm, valuecardProduct };
}

/**
 * The params from classOf are worked out once, as this module loads, and keep the dates of that
 * day. The functions run later, each time a row's params are asked for.
 */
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
  {
    name: 'booking-class-full',
    edition: 'brekko',
    route: 'brp_booking',
    params: classOf('full'),
    shows: 'Fully booked',
  },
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
    name: 'booking-services',
    edition: 'brekko',
    route: 'brp_services',
    params: { webCategory: webCategory(503, 'Personal training', 'SERVICE') },
    shows: 'Start session',
  },
  {
    name: 'booking-valuecards',
    edition: 'brekko',
    route: 'brp_valuecards',
    params: { webCategory: webCategory(504, 'Value cards', 'VALUE_CARD') },
    shows: 'Massage card',
  },
  { name: 'booking-times', edition: 'brekko', route: 'brp_service_time_finder', params: demoService, shows: 'Anyone' },
  {
    name: 'booking-checkout',
    edition: 'brekko',
    route: 'brp_purchase_checkout',
    params: demoService,
    shows: 'Pay with Swish',
  },
  {
    name: 'booking-checkout-valuecard',
    edition: 'brekko',
    route: 'brp_purchase_checkout',
    params: demoValuecard,
    shows: 'Pay with Card',
  },
  {
    name: 'booking-payment',
    edition: 'brekko',
    route: 'brp_payment_webview',
    // A function only so that the settings can be imported late; it makes no use of the store. The
    // order number 1 appears again in the path of the payment page, so the two have to change
    // together.
    params: async () => {
      const { settings } = await import('@/config/settings');
      return {
        order: 1,
        paymentUrl: `${settings.sandboxUrl}/web/brp-payment/1?returnUrl=http://pelno.example/paymentresult`,
      };
    },
    shows: 'Back',
    byLabel: true,
  },
  {
    name: 'booking-service-booked',
    edition: 'brekko',
    route: 'brp_service_booking',
    params: demoService,
    shows: 'Cancel',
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
