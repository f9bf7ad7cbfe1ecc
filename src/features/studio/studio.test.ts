/*
 * Checks the studio's classes at two levels. The first tests give made-up classes and a time to
 * plain functions for the status, the action and the list of a day, with no store involved. The
 * later ones sign in a store and dispatch its actions against the sandbox, whose rules lose an
 * answer, refuse a call or replace the data. Each rule has to be set before the dispatch that it
 * is meant for. The outcome is read from the dispatched result, the store and the phone's alerts.
 */
import { phone } from '@test/device';
import { sandbox } from '@test/sandbox';
import { signedInStore } from '@test/store';
import type { StudioClass } from '@/api/studio/classRecords';
import { addDays, today } from '@/lib/days';
import { bookClass, cancelClass, loadChoices } from '@/store/studio/classes';
import { DEMO_GYM, studioClassId, studioIndex } from '../../../sandbox/studio/classIds';
import { classesOn } from './classList';
import { classAction, classStatus } from './classState';

/**
 * A day ahead, so that the classes have not begun at whatever hour the tests run.
 */
const tomorrow = addDays(today(), 1);
const now = Date.now();
const yesterday = addDays(today(), -1);
/**
 * Builds the id from the day, the gym and the class's place in the sandbox's index, so it stays
 * right as the date moves on.
 */
const idOf = (name: keyof typeof studioIndex) => studioClassId(tomorrow, DEMO_GYM, studioIndex[name]);

/**
 * With 10 places and 4 booked, 6 are free unless a test says otherwise. The details are spread
 * last, so a key that is given as undefined takes the default away.
 */
const aClass = (details: Partial<StudioClass>, day = tomorrow): StudioClass => ({
  id: 1,
  name: 'Yoga',
  duration: { start: `${day} 10:00:00`, end: `${day} 10:45:00` },
  gym: { id: 1, name: 'Ekudden' },
  instructors: [],
  capacity: 10,
  booked: 4,
  queued: 0,
  ...details,
});

// Each row holds what differs from the default class, then the text and the action expected. The
// member's own booking goes before the counts: with 10 of 10 places taken, a booked class still
// reads 'Booked' and can be cancelled. Without counts there is no text, yet the class can be
// booked.
test.each<[Partial<StudioClass>, string | undefined, string | undefined]>([
  [{}, '6 vacancies', 'book'],
  [{ bookingStatus: 'cancelled' }, '6 vacancies', 'book'],
  [{ booked: 10, queued: 2 }, '2 in line', 'lineUp'],
  [{ booked: 10, queued: undefined }, 'Fully booked', 'lineUp'],
  [{ capacity: undefined, booked: undefined }, undefined, 'book'],
  [{ booked: 11 }, 'Take the first spot in the queue', 'lineUp'],
  [{ bookingStatus: 'booked', booked: 10 }, 'Booked', 'cancel'],
  [{ bookingStatus: 'queued', queuePosition: 3 }, 'Queue position 3', 'cancel'],
  [{ bookingStatus: 'cancelled_by_gym' }, 'Cancelled', undefined],
])('a class of tomorrow with %j reads %j and offers %j', (details, text, action) => {
  expect([classStatus(aClass(details), now)[0]?.text, classAction(aClass(details), now)]).toEqual([text, action]);
  // The same details a day earlier. 'Ended' then replaces each text except that of a class which
  // the gym cancelled, and no action is left.
  const over = aClass(details, yesterday);
  expect([classStatus(over, now)[0]?.text, classAction(over, now)]).toEqual([
    text === 'Cancelled' ? text : 'Ended',
    undefined,
  ]);
});

test('a day holds the classes of the chosen gyms, by their start, and those that have begun last', () => {
  // The gym gets the class's id, so the gym ids in the result tell which classes were kept and in
  // what order.
  const at = (id: number, hour: number, day = tomorrow) =>
    aClass({ id, gym: { id, name: '' }, duration: { start: `${day} ${hour}:00:00`, end: `${day} ${hour}:45:00` } });
  // Two must drop out: gym 3 is not among the chosen ones, and the last class was held yesterday.
  const classes = [at(1, 18), at(2, 10), at(3, 12), at(2, 9, yesterday)];
  const shown = (now: number) => classesOn(tomorrow, classes, [1, 2], now).map(({ gym }) => gym.id);
  expect(shown(Date.now())).toEqual([2, 1]);
  // At 11:00 the class of 10:00 has begun, so it goes behind the one of 18:00 although it starts
  // earlier.
  expect(shown(Date.parse(`${tomorrow}T11:00`))).toEqual([1, 2]);
});

test('a booking whose answer was lost is found in the class, and so is a cancellation', async () => {
  const { dispatch, getState } = await signedInStore();
  // Reads the store anew at each call, since a state that was fetched once would not show later
  // dispatches.
  const held = () => getState().vdl.classes.find(({ id }) => id === idOf('free'))?.bookingStatus;
  // The booking takes effect and only its answer is lost, so the action can succeed only by
  // looking at the class again.
  await sandbox.rule({ method: 'POST', path: 'zdm/classes', drop: true, afterwards: true });
  expect(await dispatch(bookClass(idOf('free')))).toMatchObject({ bookingStatus: 'booked' });
  expect(held()).toBe('booked');
  await sandbox.rule({ method: 'DELETE', path: 'zdm/classes', drop: true, afterwards: true });
  expect(await dispatch(cancelClass(idOf('free')))).toMatchObject({ bookingStatus: 'cancelled' });
  // The empty list of alerts shows that the member was told of no failure in either case.
  expect([held(), phone.alerts]).toEqual(['cancelled', []]);
});

test.each([
  [5033, 'This workout is no longer bookable.'],
  [5036, /your limit for this week/],
  [5040, /at the same time/],
  [5014, /^Could not connect/],
])('the refusal %d of a booking says why', async (code, message) => {
  const { dispatch } = await signedInStore();
  await sandbox.rule({ method: 'POST', path: 'zdm/classes', status: 400, body: { error: { code } } });
  // A refusal resolves to undefined instead of throwing. The array below must match in length too,
  // so exactly one alert is expected.
  expect(await dispatch(bookClass(idOf('free')))).toBeUndefined();
  expect(phone.alerts).toMatchObject([{ message: expect.stringMatching(message) }]);
});

test('the filter offers its choices by name, without those that have none', async () => {
  const { dispatch } = await signedInStore();
  // The names are out of order and one is empty, so that both the sorting and the leaving out show
  // in the result.
  const result = ['Wik', '', 'Holm'].map((name, id) => ({ id, name }));
  await sandbox.rule({ path: 'zdm/instructors', body: { result } });
  expect((await dispatch(loadChoices()))?.instructors.map(({ name }) => name)).toEqual(['Holm', 'Wik']);
});
