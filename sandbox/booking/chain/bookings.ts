import type { BookReply } from '@/api/booking/chain/queries';
import type { Participation } from '@/api/booking/chain/records';
import type { DiaryDay } from '@/api/diary/records';
import type { GraphqlContext } from '../../core/area';
import { type Db, day as dayOf, now } from '../../core/db';
import { notify } from '../../inbox/store';
import { tellChanged } from './live';
import { type ChainClass, findClass } from './timetable';

interface Entry {
  memberId: number;
  center: string;
  id: number;
}

export interface PersonalEntry extends Entry {
  activityType: 'STAFF_BOOKING' | 'COURSE';
  name: string;
  day: string;
  time: string;
  minutes: number;
  instructor: string;
  room: string;
  description: string;
}

declare module '../../core/db' {
  interface Db {
    chain: {
      /** In the order of booking. */
      entries: Entry[];
      personal: PersonalEntry[];
    };
  }
}

// The booking rules, as the app words them.
const DAYS_AHEAD = 8;
const MOST_BOOKINGS = 5;
const LAST_MINUTE_HOURS = 36;
const CANCEL_HOURS = 2;

/** Oskar, who works at the desk. */
const DESK = 6;

const HOUR_MS = 3_600_000;
const startOf = ({ day, time }: Pick<ChainClass, 'day' | 'time'>) => new Date(`${day}T${time}`).getTime();
const hoursUntil = (db: Db, one: Pick<ChainClass, 'day' | 'time'>) => (startOf(one) - now(db).getTime()) / HOUR_MS;

const isSame = (one: Omit<Entry, 'memberId'>, other: Omit<Entry, 'memberId'>) =>
  one.center === other.center && one.id === other.id;
const entriesOf = (db: Db, one: ChainClass) => db.chain.entries.filter((entry) => isSame(entry, one));

/** Whoever booked first has a place, and 0 here. When one is given up, the next in line gets it. */
function positionOf(db: Db, one: ChainClass, memberId: number): number | undefined {
  const place = entriesOf(db, one).findIndex((entry) => entry.memberId === memberId);
  if (place < 0) return undefined;
  return place < one.free ? 0 : one.waiting + place - one.free + 1;
}

const classesOf = (db: Db, memberId: number): ChainClass[] =>
  db.chain.entries
    .filter((entry) => entry.memberId === memberId)
    .map(({ center, id }) => findClass(center, id))
    .filter((one) => !!one)
    .sort((one, other) => startOf(one) - startOf(other));

function stateOf(db: Db, one: ChainClass, memberId: number): string {
  const hours = hoursUntil(db, one);
  const position = positionOf(db, one, memberId);
  if (position !== undefined) {
    if (hours > 0) return position ? 'OVERBOOKED_WAITINGLIST' : 'BOOKED';
    return position ? 'OVERBOOKED_SHOWED_UP' : 'PARTICIPATION';
  }
  if (hours <= 0 || one.day > dayOf(db, DAYS_AHEAD)) return 'NOT_BOOKABLE_DATE';
  const held = classesOf(db, memberId).filter((own) => hoursUntil(db, own) > 0).length;
  if (held >= MOST_BOOKINGS && hours > LAST_MINUTE_HOURS) return 'NOT_BOOKABLE_MAX_SIMULTANEOUS';
  if (entriesOf(db, one).length < one.free) return 'BOOKABLE';
  return one.queue ? 'BOOKABLE_WAITINGLIST' : 'NOT_BOOKABLE_PREBOOKING_FILLED';
}

/** The state that each member last saw of a class: who presses "Book" does not ask for a place in the queue. */
const shown = new WeakMap<Db, Map<string, string>>();
function shownStates(db: Db): Map<string, string> {
  const states = shown.get(db) ?? new Map<string, string>();
  shown.set(db, states);
  return states;
}
const keyOf = ({ center, id }: ChainClass, memberId: number) => `${memberId} ${center}p${id}`;

export function toParticipation(db: Db, one: ChainClass, memberId: number): Participation {
  const state = stateOf(db, one, memberId);
  shownStates(db).set(keyOf(one, memberId), state);
  const taken = entriesOf(db, one).length;
  return {
    state,
    duration: one.minutes,
    startTime: one.time,
    queuePosition: positionOf(db, one, memberId) || undefined,
    booking: {
      bookingId: { center: one.center, id: one.id },
      activity: { activityType: 'CLASS_BOOKING', name: one.name },
      name: one.name,
      date: one.day,
      instructorNames: [one.instructor],
      room: one.room,
      description: one.description,
      capacity: one.places,
      booked: one.places - one.free + Math.min(taken, one.free),
      queued: one.waiting + Math.max(0, taken - one.free),
    },
  };
}

const toPersonal = (db: Db, one: PersonalEntry): Participation => ({
  state: hoursUntil(db, one) > 0 ? 'BOOKED' : 'PARTICIPATION',
  duration: one.minutes,
  startTime: one.time,
  booking: {
    bookingId: { center: one.center, id: one.id },
    activity: { activityType: one.activityType, name: one.name },
    name: one.name,
    date: one.day,
    instructorNames: [one.instructor],
    room: one.room,
    description: one.description,
  },
});

const personalOf = (db: Db, memberId: number) => db.chain.personal.filter((one) => one.memberId === memberId);

export const userBookings = ({ db, me }: GraphqlContext): Participation[] =>
  classesOf(db, me.user.id)
    .filter(({ day }) => day >= dayOf(db))
    .map((one) => toParticipation(db, one, me.user.id));

export const personalBookings = ({ db, me }: GraphqlContext): Participation[] =>
  personalOf(db, me.user.id)
    .filter(({ day }) => day >= dayOf(db))
    .map((one) => toPersonal(db, one));

const refused = (errorMessage: string): BookReply => ({ success: false, errorMessage });

function readId(bookingId: string): Omit<Entry, 'memberId'> {
  const [center = '', id] = bookingId.split('p');
  return { center, id: Number(id) };
}

const reasons: Partial<Record<string, string>> = {
  NOT_BOOKABLE_DATE: 'This class is not open for booking.',
  NOT_BOOKABLE_MAX_SIMULTANEOUS: 'You already have as many bookings as you can hold.',
  NOT_BOOKABLE_PREBOOKING_FILLED: 'This class is fully booked.',
};

/** Asked twice, it books once. */
export function book({ db, me }: GraphqlContext, bookingId: string): BookReply {
  const memberId = me.user.id;
  const { center, id } = readId(bookingId);
  const one = findClass(center, id);
  if (!one) return refused('There is no such class.');
  if (positionOf(db, one, memberId) !== undefined) return { success: true };
  const state = stateOf(db, one, memberId);
  const reason = reasons[state];
  if (reason) return refused(reason);
  if (state === 'BOOKABLE_WAITINGLIST' && shownStates(db).get(keyOf(one, memberId)) === 'BOOKABLE') {
    return refused('Someone else has just taken the last place.');
  }
  db.chain.entries.push({ memberId, center, id });
  tellChanged(db, memberId);
  return { success: true };
}

/** The next in line hears of the place that has become theirs. */
function passOn(db: Db, one: ChainClass, waiting: readonly Entry[]): void {
  for (const { memberId } of waiting) {
    if (positionOf(db, one, memberId) !== 0) continue;
    const target = { id: one.id, type: 'fendra_class', string: one.name };
    notify(db, memberId, DESK, { type: 'fendra_class', string: 'has moved you up from the waiting list of', target });
    tellChanged(db, memberId);
  }
}

export function cancel({ db, me }: GraphqlContext, bookingId: string): BookReply {
  const wanted = { memberId: me.user.id, ...readId(bookingId) };
  const isWanted = (entry: Entry) => entry.memberId === wanted.memberId && isSame(entry, wanted);
  const personal = db.chain.personal.find(isWanted);
  const one = personal ?? (db.chain.entries.some(isWanted) ? findClass(wanted.center, wanted.id) : undefined);
  if (!one) return refused('There is no such booking.');
  if (hoursUntil(db, one) < CANCEL_HOURS) return refused('It is too late to cancel this booking.');

  if ('places' in one) {
    const waiting = entriesOf(db, one).filter(({ memberId }) => positionOf(db, one, memberId) !== 0);
    db.chain.entries = db.chain.entries.filter((entry) => !isWanted(entry));
    passOn(db, one, waiting);
  } else {
    db.chain.personal = db.chain.personal.filter((entry) => !isWanted(entry));
  }
  tellChanged(db, me.user.id);
  return { success: true };
}

/** What the diary's days count of a member's bookings. */
export const bookingMarkers = (db: Db, memberId: number): { date: string; marker: keyof DiaryDay }[] => [
  ...personalOf(db, memberId).map(({ day }) => ({ date: day, marker: 'bookings' as const })),
  ...classesOf(db, memberId).map((one) => ({
    date: one.day,
    marker: positionOf(db, one, memberId) ? ('queued' as const) : ('bookings' as const),
  })),
];
