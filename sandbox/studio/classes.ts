/*
 * Makes up a studio timetable and keeps the bookings made in it. findClass works a class out from
 * its id and lays the stored bookings over it, so counts and status follow from the records at
 * that moment. Booking and cancelling look the class up, check it and then let setStatus replace
 * the member's record. The order of the records is also the order of the queue.
 */
import type { StudioClass } from '@/api/studio/classRecords';
import { kinds, products, resources } from '../booking/timetable';
import type { Api } from '../core/area';
import { type Db, day as dayOf, now, seededRandom } from '../core/db';
import { found, refuse } from '../core/refusal';
import { DEMO_ID, type Member } from '../user/members';
import { DEMO_GYM, readStudioClassId, studioClassId, studioIndex } from './classIds';
import { studioGyms } from './gyms';

/** This studio always tells its figures. */
type CountedClass = StudioClass & Required<Pick<StudioClass, 'capacity' | 'booked' | 'queued'>>;

/**
 * A member has at most one record per class after setStatus. A cancelled one is kept, so the class
 * goes on showing that status.
 */
interface StudioBooking {
  memberId: number;
  classId: number;
  status: 'booked' | 'queued' | 'cancelled';
}

declare module '../core/db' {
  interface Db {
    studioBookings: StudioBooking[];
  }
}

const times = ['07:00', '09:30', '12:00', '16:30', '17:30', '18:45', '20:00'];
const CAPACITY = 18;
const MOST_IN_A_WEEK = 5;

const workoutTypes = products.map(({ id, name }) => ({ id, name }));
const instructors = resources.map(({ id, name }) => ({ id, name }));

/** How many places people without an account have taken, and how many of them wait. */
function demand(index: number, random: () => number): Pick<CountedClass, 'booked' | 'queued'> {
  // These indexes have fixed figures, so a full class, an empty queue or a last place can be found
  // on any day and in any gym.
  if (index === studioIndex.queued || index === studioIndex.full) return { booked: CAPACITY, queued: 2 };
  if (index === studioIndex.emptyQueue) return { booked: CAPACITY, queued: 0 };
  if (index === studioIndex.lastPlace) return { booked: CAPACITY - 1, queued: 0 };
  // At most 16 of the 18 places are taken here, before the accounts' own bookings are added.
  return { booked: Math.floor(random() * (CAPACITY - 1)), queued: 0 };
}

const bookingOf = (db: Db, me: Member, classId: number) =>
  db.studioBookings.find((one) => one.classId === classId && one.memberId === me.user.id);

/** The accounts' bookings of a class, in the order of booking. */
const bookingsAs = (db: Db, classId: number, status: StudioBooking['status']) =>
  db.studioBookings.filter((one) => one.classId === classId && one.status === status);

/** Only bookings are stored: the same id always gives the same class. */
function findClass(db: Db, me: Member, id: number): CountedClass | undefined {
  const { day, gym: gymId, index } = readStudioClassId(id);
  const gym = studioGyms.find((one) => one.id === gymId);
  const time = times[index];
  // The order of draws matters: the instructor takes the first and demand the next. A draw added
  // in between would change the figures of existing ids.
  const random = seededRandom(String(id));
  // The kind moves on by one with each day and each gym, and by three with each time slot. The
  // date is parsed as UTC midnight, so the division gives a whole number that can serve as an
  // index.
  const kind = kinds[(index * 3 + gymId + Date.parse(day) / 86_400_000) % kinds.length];
  const instructor = instructors[Math.floor(random() * instructors.length)];
  // An id with an unknown gym or an index past the last of the seven times is no class.
  if (!gym || !time || !kind || !instructor) return undefined;

  const [hours = 0, minutes = 0] = time.split(':').map(Number);
  // Counted in minutes since midnight: 18:45 plus 55 minutes is 1180, which is written as 19:40.
  const end = hours * 60 + minutes + kind.minutes;
  const two = (value: number) => String(value).padStart(2, '0');
  const { booked, queued } = demand(index, random);
  const own = bookingOf(db, me, id);
  // Those without an account stand in front. With two of them, the first account to queue gets
  // position 3.
  const waiting = bookingsAs(db, id, 'queued');
  return {
    id,
    name: kind.name,
    description: kind.description,
    duration: { start: `${day} ${time}:00`, end: `${day} ${two(Math.floor(end / 60))}:${two(end % 60)}:00` },
    gym,
    room: kind.room,
    instructors: [instructor],
    capacity: CAPACITY,
    booked: booked + bookingsAs(db, id, 'booked').length,
    queued: queued + waiting.length,
    bookingStatus: index === studioIndex.calledOff ? 'cancelled_by_gym' : own?.status,
    queuePosition: own?.status === 'queued' ? queued + waiting.indexOf(own) + 1 : undefined,
  };
}

/**
 * The T makes it the standard date and time form. Without a zone it is read as local time.
 */
const startOf = ({ duration }: StudioClass) => new Date(duration.start.replace(' ', 'T'));

/** The member's other places in classes whose start lies less than so many hours from this one's. */
const ownWithin = (db: Db, me: Member, one: StudioClass, hours: number) =>
  db.studioBookings.filter(({ memberId, classId, status }) => {
    const other = memberId === me.user.id && status !== 'cancelled' && classId !== one.id && findClass(db, me, classId);
    return other && Math.abs(startOf(other).getTime() - startOf(one).getTime()) < hours * 3_600_000;
  });

function setStatus(db: Db, me: Member, classId: number, status: StudioBooking['status']): StudioClass | undefined {
  // Dropping the old record and adding the new one at the end puts a member who queues again at
  // the back.
  db.studioBookings = db.studioBookings.filter((one) => one !== bookingOf(db, me, classId));
  db.studioBookings.push({ memberId: me.user.id ?? 0, classId, status });
  return findClass(db, me, classId);
}

export function seedClasses(db: Db): void {
  // The status also picks the timetable index, so the queued record lands in a class that is
  // already full.
  const own = (daysAhead: number, status: 'booked' | 'queued') => ({
    memberId: DEMO_ID,
    classId: studioClassId(dayOf(db, daysAhead), DEMO_GYM, studioIndex[status]),
    status,
  });
  db.studioBookings = [own(1, 'booked'), own(1, 'queued')];
}

export function classRoutes(api: Api): void {
  api.get('v3/zdm/workouttypes', () => workoutTypes);
  api.get('v3/zdm/instructors', () => instructors);

  api.get('v3/zdm/classes', ({ db, me, query }) => {
    const day = query.day('date');
    return studioGyms.flatMap(({ id }) => times.map((_, index) => findClass(db, me, studioClassId(day, id, index))));
  });

  api.get('v3/zdm/classes/:id', ({ db, me, params }) => found(findClass(db, me, params.number('id')), 'class'));

  api.post('v3/zdm/classes/:id', ({ db, me, params }) => {
    const one = found(findClass(db, me, params.number('id')), 'class');
    if (startOf(one) <= now(db) || one.bookingStatus === 'cancelled_by_gym') refuse(400, 5033, 'Not bookable');
    if (one.bookingStatus === 'booked' || one.bookingStatus === 'queued') refuse(400, 5040, 'Booked already');
    // Starts are compared, not ends: 16:30 and 17:30 may both be booked, the same time in two gyms
    // may not.
    if (ownWithin(db, me, one, 0.75).length > 0) refuse(400, 5040, 'Booked at the same time');
    // 84 hours to either side make seven days around this class, not a calendar week. With five
    // other places in that span a sixth is refused.
    if (ownWithin(db, me, one, 84).length >= MOST_IN_A_WEEK) refuse(400, 5036, 'Too many in a week');
    return setStatus(db, me, one.id, one.booked < one.capacity ? 'booked' : 'queued');
  });

  api.delete('v3/zdm/classes/:id', ({ db, me, params }) => {
    const one = found(findClass(db, me, params.number('id')), 'class');
    // A cancelled record is found too, so cancelling twice just gives the same result again.
    const { status } = found(bookingOf(db, me, one.id), 'booking');
    // The first account in the queue moves up only if a booked place is given up and nobody
    // without an account waits. one.queued counts both groups, so it equals the accounts' number
    // just when the other group is empty.
    const [next] = bookingsAs(db, one.id, 'queued');
    // Whoever waits without an account came first.
    if (status === 'booked' && next && one.queued === bookingsAs(db, one.id, 'queued').length) next.status = 'booked';
    return setStatus(db, me, one.id, 'cancelled');
  });
}
