/*
 * Plays the chain's booking code against a sandbox server, from query or mutation through to the
 * alerts and bookings that a member would see. `follow` signs in, starts followBookings and folds
 * its partial changes into one held value. The tests then book and cancel through the store's
 * functions and look at that value, mostly after bending the server with a sandbox rule or letting
 * a second member act. The table at the end needs no server: it calls classStatus directly.
 */
import { chainMember, lastPlaceOn } from '@test/chainMember';
import { onTestEnd } from '@test/cleanup';
import { phone } from '@test/device';
import { sandbox } from '@test/sandbox';
import { eventually, signedInStore } from '@test/store';
import { CLASSES_QUERY, classesShape, PARTICIPATIONS_QUERY } from '@/api/booking/chain/queries';
import type { BookingRecord, Participation } from '@/api/booking/chain/records';
import { client } from '@/api/graphql/chainClient';
import { CENTER_QUERY, centerShape } from '@/api/gym/centerQuery';
import { readShape } from '@/api/shape';
import { type Bookings, noBookings } from '@/features/common/BookingContext';
import { addDays, today } from '@/lib/days';
import { bookClass, cancelClass } from '@/store/booking/chain/classBooking';
import { compoundId } from '@/store/booking/chain/ownBookings';
import { classStatus } from './classState';
import { followBookings } from './followBookings';

const externalId = 9001;
/**
 * With a class of tomorrow, the hour at which the tests run cannot turn its status into "Ended".
 */
const tomorrow = addDays(today(), 1);

async function follow() {
  await signedInStore();
  let held: Bookings = noBookings;
  onTestEnd(
    followBookings(externalId, (change) => {
      // A change carries only some of the fields, so it is laid over the last value. Replacing
      // that would lose the gyms as soon as bookings came in.
      held = { ...held, ...change };
    }),
  );
  // The three bookings may be there before the second request is, so both are awaited. Otherwise a
  // late answer could still change what a test has begun to look at.
  await eventually(async () => {
    expect(held.userBookings).toHaveLength(3);
    expect(await sandbox.requests('SEND /graphql/chain')).toHaveLength(2);
  });
  const stateOf = (id: string) => held.userBookings.find(({ booking }) => compoundId(booking) === id)?.state;
  // `held` is handed out as a function because the variable is replaced at each change. The value
  // itself would stay as it was when `follow` ended.
  return { held: () => held, stateOf };
}

async function classOn(day: string, id: string): Promise<Participation | undefined> {
  const variables = { externalId, centerIds: ['204'], from: day, to: day };
  // Passes over the cache, so that the state is the server's at this moment and not what an
  // earlier call had read.
  const { data } = await client.query({ query: CLASSES_QUERY, variables, fetchPolicy: 'network-only' });
  return (readShape(data, classesShape) as typeof data)?.classes.find(({ booking }) => compoundId(booking) === id);
}

test('a place that someone else has just taken comes back to the first in line, who hears of it at once', async () => {
  const { stateOf } = await follow();
  const jonas = await chainMember(sandbox.port, 'jonas@example.com', 4);
  const id = lastPlaceOn(tomorrow);
  expect((await classOn(tomorrow, id))?.state).toBe('BOOKABLE');
  expect(await jonas.book(id)).toBe(true);

  // The place went to Jonas after the class was read as BOOKABLE, so this attempt fails. The same
  // call further down lines up instead, since the class is full by then.
  expect(await bookClass(externalId, id)).toBe(false);
  expect(phone.alerts.at(-1)).toMatchObject({ message: 'Someone else has just taken the last place.' });
  expect((await classOn(tomorrow, id))?.state).toBe('BOOKABLE_WAITINGLIST');

  expect(await bookClass(externalId, id)).toBe(true);
  expect(stateOf(id)).toBe('OVERBOOKED_WAITINGLIST');
  expect(await jonas.cancel(id)).toBe(true);
  // This phone sends nothing after Jonas cancels, so the news has to come in by the line that
  // followBookings opened, and may take a moment.
  await eventually(() => expect(stateOf(id)).toBe('BOOKED'));
});

test('a booking whose answer is lost has worked, and is not made twice', async () => {
  const { held, stateOf } = await follow();
  const id = lastPlaceOn(tomorrow);
  // The booking is carried out first and only its answer is lost.
  await sandbox.rule({ operation: 'BookClass', drop: true, afterwards: true });
  expect(await bookClass(externalId, id)).toBe(true);
  expect(stateOf(id)).toBe('BOOKED');
  expect(await bookClass(externalId, id)).toBe(true);
  expect(phone.alerts).toEqual([]);
  // The three from the start and one new one: the second call for the same class has added
  // nothing.
  expect(held().userBookings).toHaveLength(4);
});

test('the bookings stand also where the chain has nothing that adds to them', async () => {
  await sandbox.rule({ path: 'graphql/chain$', certainOnly: true, times: 99 });
  const { held } = await follow();
  expect(held()).toMatchObject({ failed: false, personalBookings: [{ duration: 60 }, { duration: 75 }] });
  // The lists come with one query and these times with another, so a missing time leaves each
  // booking in place.
  expect(held().userBookings.map(({ startTime }) => startTime)).toEqual([undefined, undefined, undefined]);
});

test('bookings that were on their way at a sign-out come after the next sign-in', async () => {
  await signedInStore();
  await sandbox.rule({ operation: 'ParticipationsQuery', delayMs: 1000 });
  // Not awaited, because it must still be under way when `follow` signs in again. The next line
  // makes sure that the server has received it before that.
  void client.query({ query: PARTICIPATIONS_QUERY, variables: { externalId }, fetchPolicy: 'network-only' });
  await eventually(async () => expect(await sandbox.requests('graphql/chain')).toHaveLength(1));
  expect((await follow()).held().failed).toBe(false);
});

test('a personal training is given up at its own gym only', async () => {
  const { held } = await follow();
  const ids = () => held().personalBookings.map(({ booking }) => compoundId(booking));
  // Both trainings are p41 and differ only in the gym before it, so a cancellation that ignored
  // the gym could hit the wrong one.
  expect(ids()).toEqual(['204p41', '101p41']);
  expect(await cancelClass(externalId, '204p41')).toBe(true);
  expect(ids()).toEqual(['101p41']);
  // Another phone that still shows it has nothing left to do.
  expect(await cancelClass(externalId, '204p41')).toBe(true);
  expect(phone.alerts).toEqual([]);
});

test('the chain tells a member of a gym, and nothing of other members', async () => {
  await signedInStore();
  const ask = async (member: number) => {
    const variables = { externalId: member, centerId: '204' };
    return readShape((await client.query({ query: CENTER_QUERY, variables })).data, centerShape);
  };
  expect(await ask(externalId)).toMatchObject({ center: { webName: 'Harbour', timetables: [{ name: 'Gym' }, {}] } });
  await expect(ask(9002)).rejects.toThrow('another member');

  // The query above rejects, whereas bookClass turns the same refusal into false and an alert with
  // the server's own words.
  expect(await bookClass(9002, lastPlaceOn(tomorrow))).toBe(false);
  expect(phone.alerts.at(-1)).toMatchObject({ title: 'Oh no!', message: 'This number belongs to another member.' });
});

const yesterday = addDays(today(), -1);

// Each row holds a state, the text expected and what differs from a plain class. 20 places with 17
// booked leave 3 vacancies; with the capacity alone, booked counts as 20 too, and no line is
// shown. The last two rows show that an ended class says so whatever its state, and that one
// without a time lasts until its day is over.
test.each<[string, string | undefined, Partial<Participation>?, Partial<BookingRecord>?]>([
  ['BOOKABLE', '3 vacancies', {}, { capacity: 20, booked: 17 }],
  ['BOOKABLE', undefined],
  ['BOOKABLE', undefined, {}, { capacity: 20 }],
  ['BOOKABLE_WAITINGLIST', '2 in line', {}, { queued: 2 }],
  ['BOOKABLE_WAITINGLIST', 'Take the first spot in the queue', {}, { queued: 0 }],
  ['BOOKABLE_WAITINGLIST', 'Fully booked'],
  ['BOOKED', 'Booked'],
  ['OVERBOOKED_WAITINGLIST', 'Queue position 4', { queuePosition: 4 }],
  ['OVERBOOKED_WAITINGLIST', 'You have been queued'],
  ['PARTICIPATION', 'Checked in'],
  ['OVERBOOKED_SHOWED_UP', 'Checked in, queue position 1', { queuePosition: 1 }],
  ['NOT_BOOKABLE_PREBOOKING_FILLED', 'Fully booked'],
  ['NOT_BOOKABLE_DATE', 'Booking closed'],
  ['NOT_BOOKABLE_MAX_SIMULTANEOUS', undefined],
  ['NEW_STATE', undefined],
  ['BOOKED', 'Ended', {}, { date: yesterday }],
  ['BOOKED', 'Booked', { startTime: undefined }, { date: today() }],
])('%s reads %j', (state, text, own = {}, counts = {}) => {
  const booking = { bookingId: { center: 1, id: 2 }, activity: { activityType: '', name: '' }, date: tomorrow };
  // The row's own fields come after the defaults, so an explicit undefined does remove the 18:00.
  const one = { state, duration: 45, startTime: '18:00', ...own, booking: { ...booking, ...counts } };
  // An empty list also gives undefined here, which is what the rows without a text expect.
  expect(classStatus(one, Date.now())[0]?.text).toBe(text);
});
