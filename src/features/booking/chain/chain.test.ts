import { chainMember, lastPlaceOn } from '@test/chainMember';
import { onTestEnd } from '@test/cleanup';
import { phone } from '@test/device';
import { sandbox } from '@test/sandbox';
import { eventually, signedInStore } from '@test/store';
import { CLASSES_QUERY, classesShape } from '@/api/fendra/bookingQueries';
import type { Participation } from '@/api/fendra/bookingRecords';
import { CENTER_QUERY, centerShape } from '@/api/fendra/centerQuery';
import { client } from '@/api/graphql/chainClient';
import { readShape } from '@/api/shape';
import { addDays, today } from '@/lib/days';
import { type Bookings, noBookings } from '../components/BookingContext';
import { bookClass, cancelClass } from './classBooking';
import { classStatus } from './classState';
import { followBookings } from './followBookings';
import { compoundId } from './ownBookings';

const externalId = 9001;
const tomorrow = addDays(today(), 1);

async function follow() {
  await signedInStore();
  let held: Bookings = noBookings;
  onTestEnd(
    followBookings(externalId, (change) => {
      held = { ...held, ...change };
    }),
  );
  await eventually(async () => {
    expect(held.userBookings).toHaveLength(3);
    expect(await sandbox.requests('SEND /graphql/chain')).toHaveLength(2);
  });
  const stateOf = (id: string) => held.userBookings.find(({ booking }) => compoundId(booking) === id)?.state;
  return { held: () => held, stateOf };
}

async function classOn(day: string, id: string): Promise<Participation | undefined> {
  const variables = { externalId, centerIds: ['204'], from: day, to: day };
  const { data } = await client.query({ query: CLASSES_QUERY, variables, fetchPolicy: 'network-only' });
  return (readShape(data, classesShape) as typeof data)?.classes.find(({ booking }) => compoundId(booking) === id);
}

test('a place that someone else has just taken comes back to the first in line, who hears of it at once', async () => {
  const { stateOf } = await follow();
  const jonas = await chainMember(sandbox.port, 'jonas@example.com', 4);
  const id = lastPlaceOn(tomorrow);
  expect((await classOn(tomorrow, id))?.state).toBe('BOOKABLE');
  expect(await jonas.book(id)).toBe(true);

  expect(await bookClass(externalId, id)).toBe(false);
  expect(phone.alerts.at(-1)).toMatchObject({ message: 'Someone else has just taken the last place.' });
  expect((await classOn(tomorrow, id))?.state).toBe('BOOKABLE_WAITINGLIST');

  expect(await bookClass(externalId, id)).toBe(true);
  expect(stateOf(id)).toBe('OVERBOOKED_WAITINGLIST');
  expect(await jonas.cancel(id)).toBe(true);
  await eventually(() => expect(stateOf(id)).toBe('BOOKED'));
});

test('a booking whose answer is lost shows all the same, and is not made twice', async () => {
  const { held, stateOf } = await follow();
  const id = lastPlaceOn(tomorrow);
  await sandbox.rule({ operation: 'BookClass', drop: true, afterwards: true });
  expect(await bookClass(externalId, id)).toBe(false);
  expect(phone.alerts.at(-1)).toMatchObject({ title: 'Oh no!' });
  expect(stateOf(id)).toBe('BOOKED');
  expect(await bookClass(externalId, id)).toBe(true);
  expect(held().userBookings).toHaveLength(4);
});

test('a personal training is given up at its own gym only', async () => {
  const { held } = await follow();
  const ids = () => held().personalBookings.map(({ booking }) => compoundId(booking));
  expect(ids()).toEqual(['204p41', '101p41']);
  expect(await cancelClass(externalId, '204p41')).toBe(true);
  expect(ids()).toEqual(['101p41']);
});

test('the chain tells a member of a gym, and nothing of other members', async () => {
  await signedInStore();
  const ask = async (member: number) => {
    const variables = { externalId: member, centerId: '204' };
    return readShape((await client.query({ query: CENTER_QUERY, variables })).data, centerShape);
  };
  expect(await ask(externalId)).toMatchObject({ center: { webName: 'Harbour', timetables: [{ name: 'Gym' }, {}] } });
  await expect(ask(9002)).rejects.toThrow('another member');
});

const classIn = (state: string, more: Partial<Participation> = {}, counts = {}): Participation => ({
  state,
  duration: 45,
  startTime: '18:00',
  ...more,
  booking: { bookingId: { center: 1, id: 2 }, activity: { activityType: '', name: '' }, date: tomorrow, ...counts },
});

test.each([
  [classIn('BOOKABLE', {}, { capacity: 20, booked: 17 }), '3 vacancies'],
  [classIn('BOOKABLE_WAITINGLIST', {}, { queued: 2 }), '2 in line'],
  [classIn('BOOKABLE_WAITINGLIST', {}, { queued: 0 }), 'Take the first spot in the queue'],
  [classIn('BOOKED'), 'Booked'],
  [classIn('OVERBOOKED_WAITINGLIST', { queuePosition: 4 }), 'Queue position 4'],
  [classIn('PARTICIPATION'), 'Checked in'],
  [classIn('OVERBOOKED_SHOWED_UP', { queuePosition: 1 }), 'Checked in queue position 1'],
  [classIn('NOT_BOOKABLE_PREBOOKING_FILLED'), 'Fully booked'],
  [classIn('NOT_BOOKABLE_DATE'), 'Booking closed'],
  [classIn('NOT_BOOKABLE_MAX_SIMULTANEOUS'), undefined],
  [classIn('NEW_STATE'), undefined],
  [classIn('BOOKED', {}, { date: addDays(today(), -1) }), 'Ended'],
])('%j reads %j', (one, text) => expect(classStatus(one)[0]?.text).toBe(text));
