/*
 * Holds what the shop sells and works out when a service can be booked. freeTimes builds the times
 * of the coming four weeks from fixed hours, picks who works at each from a seeded random
 * sequence, and takes away what unpaid orders and bookings already hold. isFree asks the same
 * function about a single time, so what is offered and what is accepted follow the same rules.
 * toServiceBooking turns a held time into the record of a booking once its order is settled.
 */
import type {
  CustomerValuecard,
  Money,
  ServiceBooking,
  ServiceProduct,
  ServiceResource,
  Timeslot,
  ValuecardProduct,
} from '@/api/booking/purchaseRecords';
import { type Db, day as dayOf, now, seededRandom } from '../core/db';
import { units } from './classIds';
import { resources } from './timetable';

export interface HeldTime {
  serviceProduct: number;
  /**
   * Compared as text with the result of toISOString, so it has to be in exactly that form to count
   * as taken.
   */
  start: string;
  /**
   * Left out for a service that has no staff.
   */
  resource?: number;
}

export interface Order {
  id: number;
  memberId: number;
  time?: HeldTime;
  valuecardProduct?: number;
  coupon?: string;
  reservations: { id: number; cardId: number }[];
  paid?: boolean;
  /** After a payment that is booked late: how often it can still be asked for until then. */
  looksLeft?: number;
}

export interface ShopDb {
  /** An unpaid one holds its time for its member. */
  orders: Order[];
  services: (ServiceBooking & { memberId: number; time: HeldTime })[];
  cards: (CustomerValuecard & { memberId: number })[];
}

/**
 * Whole kronor in, hundredths out: 695 becomes 69,500.
 */
export const kronor = (amount: number): Money => ({ amount: amount * 100, currency: 'SEK' });

const service = (id: number, name: string, time: number, price: number, description: string): ServiceProduct => ({
  id,
  name,
  time,
  description,
  productLabels: [],
  price: kronor(price),
  vat: kronor(price * 0.06),
});

export const serviceIds = { training: 601, massage: 602, start: 603 } as const;

export const services = [
  service(
    serviceIds.training,
    'Personal training',
    60,
    695,
    'An hour with a trainer of your own. You set a goal together, go through the technique and leave with a plan for ' +
      'the weeks to come. Suits both beginners and those who are stuck.',
  ),
  service(serviceIds.massage, 'Sports massage', 45, 549, 'For legs, back and shoulders that have earned it.'),
  service(serviceIds.start, 'Start session', 30, 0, 'A free tour of the gym and its machines.'),
];

/**
 * The names of the products it is valid for come from services, which must therefore be defined
 * before the cards are made.
 */
const card = (id: number, name: string, price: number, description: string, validFor: number): ValuecardProduct => ({
  id,
  name,
  description,
  productLabels: [],
  price: kronor(price),
  vat: kronor(price * 0.06),
  allowOptionalAmount: false,
  requiresMembership: false,
  validForProducts: services.filter(({ id: one }) => one === validFor).map(({ id: one, name }) => ({ id: one, name })),
});

export const valuecardProducts = [
  card(701, 'Five personal trainings', 2995, 'Five hours with a trainer, to use within a year.', serviceIds.training),
  card(
    702,
    'Massage card',
    1500,
    'For sports massage worth 1,500 kr. What is left stays on the card.',
    serviceIds.massage,
  ),
];

/** Who gives each service. A start session needs nobody in particular. */
export const staffOf = (id: number): ServiceResource[] =>
  ({ [serviceIds.training]: resources.slice(0, 4), [serviceIds.massage]: resources.slice(4, 5) })[id] ?? [];

/**
 * Minutes after midnight, from 360 (06:00) to 360 + 44 * 20 = 1240 (20:40).
 */
const EVERY_20_MINUTES = Array.from({ length: 45 }, (_, index) => 360 + index * 20);
const HOURLY = [8, 9, 10, 11, 13, 14, 15, 16, 17].map((hour) => hour * 60);

/** Personal training has a week with 300 free times. */
function startsOn(db: Db, serviceId: number, day: string): number[] {
  const daysIn = (Date.parse(day) - Date.parse(db.booking.busyMonday)) / 86_400_000;
  // The busy week comes before the weekend rule, so training has times on its Saturday and Sunday
  // too.
  if (serviceId === serviceIds.training && daysIn >= 0 && daysIn < 7) return EVERY_20_MINUTES;
  // A bare date is parsed as UTC, so the weekday must be read in UTC as well; the local one could
  // be the day before.
  return [0, 6].includes(new Date(day).getUTCDay()) ? [] : HOURLY;
}

/** Also those in an unpaid order are taken. */
function takenAt(db: Db, serviceId: number, start: string): (number | undefined)[] {
  // Paid orders are left out because settle has put their times among the services. An order
  // without a time adds nothing.
  const held = [...db.booking.orders.filter(({ paid }) => !paid), ...db.booking.services].flatMap(
    ({ time }) => time ?? [],
  );
  return held
    .filter((time) => time.serviceProduct === serviceId && time.start === start)
    .map(({ resource }) => resource);
}

export function freeTimes(db: Db, serviceId: number, from: Date, to: Date): Timeslot[] {
  const product = services.find(({ id }) => id === serviceId);
  if (!product) return [];
  const days = Array.from({ length: 28 }, (_, index) => dayOf(db, index));
  return days.flatMap((day) =>
    startsOn(db, serviceId, day).flatMap((minutes) => {
      const begin = new Date(`${day}T00:00`);
      // setMinutes carries over into hours: 1240 minutes after local midnight is 20:40.
      begin.setMinutes(minutes);
      const start = begin.toISOString();
      if (begin < now(db) || begin < from || begin >= to) return [];
      const taken = takenAt(db, serviceId, start);
      // The seed is the service and the time, so the same people work at a given time however
      // often it is asked for. Only bookings change the answer.
      const random = seededRandom(`${serviceId} ${start}`);
      const staff = staffOf(serviceId);
      // The first condition always lets one person work, so no time is without staff from the
      // start: with four trainers at minute 380 it is index 0. Each of the others works if their
      // draw is below 0.4.
      const working = staff.filter((_, index) => index === minutes % staff.length || random() < 0.4);
      const free = working.filter(({ id }) => !taken.includes(id));
      // With staff, a time is gone when all who work then are taken. Without staff, a single
      // booking takes it.
      if (staff.length > 0 ? free.length === 0 : taken.length > 0) return [];
      const end = new Date(begin.getTime() + product.time * 60_000).toISOString();
      // Without staff there is one slot and no selectableResources, which isFree reads as a time
      // that needs no choice of person.
      return {
        duration: { start, end },
        availableSlots: Math.max(1, free.length),
        availableCapacity: free.map(({ id }) => ({ resourceId: id, availableCapacity: 1 })),
        ...(staff.length > 0 && { selectableResources: free.map(({ id, name, type }) => ({ id, name, type })) }),
        price: product.price,
      };
    }),
  );
}

export const isFree = (db: Db, { serviceProduct, start, resource }: HeldTime): boolean => {
  const begin = new Date(start);
  // The end is exclusive, so a window of one millisecond leaves just the time that begins at this
  // moment.
  const [slot] = freeTimes(db, serviceProduct, begin, new Date(begin.getTime() + 1));
  return !!slot && (!slot.selectableResources || slot.selectableResources.some(({ id }) => id === resource));
};

export function toServiceBooking(db: Db, id: number, time: HeldTime): ServiceBooking {
  // An unknown product gives a nameless service of no length and no price, whose end equals its
  // start.
  const product = services.find((one) => one.id === time.serviceProduct) ?? service(0, '', 0, 0, '');
  const end = new Date(Date.parse(time.start) + product.time * 60_000).toISOString();
  return {
    id,
    serviceProduct: { id: product.id, name: product.name },
    businessUnit: { id: units.granholm, name: 'Granholm' },
    duration: { start: time.start, end },
    order: { id, number: `${dayOf(db)}-${id}` },
    isDebited: true,
    price: product.price,
    selectedResource: staffOf(product.id).find((one) => one.id === time.resource),
    shouldAutoRefundOnCancel: true,
  };
}
