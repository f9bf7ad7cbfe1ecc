import type { BookReply } from '@/api/booking/classServices';
import type { BrpBooking, BrpClass } from '@/api/booking/records';
import type { GraphqlContext } from '../core/area';
import { type Db, nextId, now } from '../core/db';
import type { Member } from '../user/members';
import { type BookingDb, customerIdOf } from './customers';
import { findClass, type TimetableClass } from './timetable';

type Entry = BookingDb['entries'][number];

const DAYS_AHEAD = 14;

const entriesOf = (db: Db, { id }: TimetableClass) => db.booking.entries.filter(({ classId }) => classId === id);

/** Whoever booked first has a place. When one is given up, the next in the queue gets it. */
function queuePosition(db: Db, one: TimetableClass, entry: Entry): number {
  const ahead = entriesOf(db, one).indexOf(entry) - one.free;
  return ahead < 0 ? 0 : one.waiting + ahead + 1;
}

export function toClass(db: Db, one: TimetableClass): BrpClass {
  const taken = entriesOf(db, one).length;
  const leftToBook = Math.max(0, one.free - taken);
  return {
    ...one,
    slots: {
      total: one.places,
      totalBookable: one.places,
      reservedForDropin: 0,
      leftToBook,
      leftToBookIncDropin: leftToBook,
      hasWaitingList: one.queue ? 1 : 0,
      inWaitingList: one.waiting + Math.max(0, taken - one.free),
    },
  };
}

function toBooking(db: Db, entry: Entry, member: Member): BrpBooking | undefined {
  const one = findClass(db, entry.classId);
  if (!one) return undefined;
  const position = queuePosition(db, one, entry);
  const { firstname: firstName, lastname: lastName } = member.user;
  return {
    type: position ? 'waitingListBooking' : 'groupActivityBooking',
    groupActivity: { id: one.id, name: one.name },
    businessUnit: one.businessUnit,
    ...(position
      ? { waitingListBooking: { id: entry.id, waitingListPosition: position } }
      : { groupActivityBooking: { id: entry.id } }),
    duration: one.duration,
    customer: { id: customerIdOf(member), firstName, lastName },
  };
}

const entriesOfMember = (db: Db, { user }: Member) => db.booking.entries.filter(({ memberId }) => memberId === user.id);

export const bookingsOf = ({ db, me }: GraphqlContext): BrpBooking[] =>
  entriesOfMember(db, me)
    .map((entry) => toBooking(db, entry, me))
    .filter((booking) => !!booking);

function refusalOf({ db, me }: GraphqlContext, one: TimetableClass): string | undefined {
  if (!db.booking.accepted.includes(me.user.id)) return 'BOOKING_TERMS_NOT_ACCEPTED';
  const lastDay = new Date(now(db).getTime() + DAYS_AHEAD * 86_400_000);
  if (one.start < now(db) || one.start > lastDay) return 'BOOKING_RULE_PREVENTS_BOOKING';
  const clashes = entriesOfMember(db, me).some(({ classId }) => {
    const other = findClass(db, classId);
    return other && other.start < one.end && one.start < other.end;
  });
  if (clashes) return 'BOOKING_CLASHES_WITH_OTHER_BOOKING';
  return toClass(db, one).slots?.leftToBook || one.queue ? undefined : 'The class is full, and has no queue.';
}

export const addEntry = (db: Db, memberId: number, classId: number): Entry => {
  const entry = { id: nextId(db), memberId, classId };
  db.booking.entries.push(entry);
  return entry;
};

export function book(context: GraphqlContext, activityId: number): BookReply {
  const one = findClass(context.db, activityId);
  const errorMessage = one ? refusalOf(context, one) : 'There is no such class.';
  if (errorMessage) return { success: false, errorMessage };
  const { db, me } = context;
  return { success: true, booking: toBooking(db, addEntry(db, me.user.id, activityId), me) };
}

export function cancel(context: GraphqlContext, bookingId: number, type: string): BookReply {
  const { db } = context;
  const booking = bookingsOf(context).find(
    (one) => one.type === type && (one.groupActivityBooking ?? one.waitingListBooking)?.id === bookingId,
  );
  if (!booking) return { success: false, errorMessage: 'There is no such booking.' };
  if (new Date(booking.duration.start) < now(db)) {
    return { success: false, errorMessage: 'The class has started, so it can no longer be cancelled.' };
  }
  db.booking.entries = db.booking.entries.filter(({ id }) => id !== bookingId);
  return { success: true };
}
