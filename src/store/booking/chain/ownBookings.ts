import type { BookingDetails, OwnBookings } from '@/api/booking/chain/queries';
import type { BookingRecord, Participation, ParticipationDetails } from '@/api/booking/chain/records';

type BookingLists = Readonly<Record<keyof OwnBookings, readonly Participation[]>>;

export const isPersonal = ({ activity }: BookingRecord): boolean =>
  ['STAFF_BOOKING', 'COURSE'].includes(activity.activityType);

/** Centre and id as one text, which is also how the booking screen is told of a class. */
export const compoundId = ({ bookingId }: Pick<BookingRecord, 'bookingId'>): string =>
  `${bookingId.center}p${bookingId.id}`;

/** Where a booking stands in the list that holds its kind, or -1. The booking screen opens personal ones by it. */
export function calcBookingArrayIndex(booking: BookingRecord | undefined, lists: BookingLists): number {
  if (!booking) return 0;
  const list = isPersonal(booking) ? lists.personalBookings : lists.userBookings;
  return list.findIndex((held) => held && compoundId(held.booking) === compoundId(booking));
}

const addTo = (bookings: readonly Participation[], details: readonly ParticipationDetails[] = []) =>
  bookings.map((one) => {
    const more = details.find(({ booking }) => compoundId(booking) === compoundId(one.booking));
    return more ? { ...more, ...one, booking: { ...more.booking, ...one.booking } } : one;
  });

/** The bookings stand without their details, which may come later or never. */
export const withDetails = (lists: OwnBookings, details: BookingDetails | undefined): OwnBookings => ({
  userBookings: addTo(lists.userBookings, details?.userBookings),
  personalBookings: addTo(lists.personalBookings, details?.personalBookings),
});

export const allBookings = ({ userBookings, personalBookings }: BookingLists): Participation[] => [
  ...userBookings,
  ...personalBookings,
];

export const bookedClasses = (lists: BookingLists): Participation[] =>
  allBookings(lists).filter(({ state }) => state === 'BOOKED');
