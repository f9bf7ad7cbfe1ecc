/*
 * Covers the booking feature's rules from state to wording: what a class says to the member, how a
 * week is sorted and filtered, which picture is taken, how times, terms and phone numbers are
 * rewritten, and how held times join the free ones. Most tests feed plain records to pure
 * functions. The one for useBrpQuery renders the hook in a made-up screen and settles its requests
 * by hand, so its steps depend on their order.
 */
import { NavigationContext, type NavigationProp, type ParamListBase } from '@react-navigation/native';
import { act, renderHook, waitFor } from '@testing-library/react-native';
import { createElement, type ReactNode } from 'react';
import type { ServiceResource, Timeslot } from '@/api/booking/purchaseRecords';
import type { BrpBooking, BrpClass } from '@/api/booking/records';
import { serverCache } from '@/api/serverCache';
import { withBooking } from '@/store/booking/brp/ownBookings';
import { applyFilters, choicesIn } from '../classFilter';
import { classesOn, lengthText } from '../classList';
import { type Bookable, bookingStatus, calculateBookingState } from './bookingState';
import { withHeldTimes } from './freeTimes';
import { getImageUrlForItem } from './pictures';
import { readTerms } from './readTerms';
import { swishNumber } from './swishNumber';
import { spanInWords } from './timeTexts';
import { useBrpQuery } from './useBrpQuery';

const place = { groupActivityBooking: { id: 1 } };
const queued = { waitingListBooking: { id: 2, waitingListPosition: 4 } };
const over = { duration: { start: '2020-01-01T10:00:00Z', end: '2020-01-01T11:00:00Z' } };
/**
 * The defaults describe a class of 20 places, all bookable, with nobody in the queue; a row names
 * just what differs.
 */
const slots = (leftToBook: number, hasWaitingList: number, inWaitingList = 0, totalBookable = 20) => ({
  slots: { total: 20, totalBookable, leftToBook, hasWaitingList, inWaitingList },
});

// With both records and no type the queue wins; a type overrules that. An ended class still reads
// "Booked" for someone who had a place, but "Ended" for someone who was queued. With -1 left the
// state is BOOKABLE, since only 0 counts as full, yet the text falls through to the queue. Where
// 18 of 20 places are bookable, an empty queue reads "0 in line" and not as a first spot.
test.each<[Bookable | undefined, string, string]>([
  [undefined, 'BOOKABLE', ''],
  [{ ...place, ...queued, ...slots(0, 1, 5) }, 'OVERBOOKED_WAITINGLIST', '5 in line/Queue position 4'],
  [{ ...place, ...queued, type: 'groupActivityBooking' }, 'BOOKED', 'Booked'],
  [{ ...place, ...queued, type: 'waitingListBooking' }, 'OVERBOOKED_WAITINGLIST', '0 in line/Queue position 4'],
  [{ ...queued, ...over }, 'OVERBOOKED_WAITINGLIST', 'Ended'],
  [{ ...place, ...over }, 'BOOKED', 'Booked'],
  [slots(3, 1), 'BOOKABLE', '3 vacancies'],
  [slots(1, 1), 'BOOKABLE', '1 vacancy'],
  [slots(-1, 1, 2), 'BOOKABLE', '2 in line'],
  [slots(0, 1), 'BOOKABLE_WAITINGLIST', 'Take the first spot in the queue'],
  [slots(0, 1, 0, 18), 'BOOKABLE_WAITINGLIST', '0 in line'],
  [{ slots: { leftToBook: 0, hasWaitingList: 1 } }, 'BOOKABLE_WAITINGLIST', 'Fully booked'],
  [slots(0, 0), 'NOT_BOOKABLE_PREBOOKING_FILLED', 'Fully booked'],
  [{}, 'BOOKABLE', ''],
])('%j is %s and reads %j', (one, state, text) => {
  expect(calculateBookingState(one)).toBe(state);
  // Joining the class and the booking must keep what decides between place and queue, so the same
  // state is expected again.
  expect(calculateBookingState(withBooking({ slots: one?.slots } as BrpClass, one as BrpBooking))).toBe(state);
  // Not compact, so that the length of the queue shows beside the member's own position.
  expect(
    bookingStatus(one ?? {}, Date.now(), false)
      .map((part) => part.text)
      .join('/'),
  ).toBe(text);
});

test('a day holds its classes by their start, and both filters must let one through', () => {
  const classOf = (id: number, hour: number, name: string, ...instructors: number[]): BrpClass => ({
    id,
    name,
    duration: { start: `2026-05-20 ${hour}:00:00`, end: `2026-05-20 ${hour}:45:30` },
    businessUnit: { id: 1, name: '' },
    instructors: instructors.map((one) => ({ id: one, name: `No. ${one}` })),
  });
  const week = [
    classOf(1, 18, 'Yoga', 7),
    classOf(2, 10, 'Spin', 7, 8),
    classOf(3, 18, 'Spin'),
    classOf(4, 10, 'Spin', 7),
  ];
  const ids = (classes: readonly BrpClass[]) => classes.map(({ id }) => id);
  // Classes 2 and 4 start together, as do 1 and 3; the sort is stable, so they keep the week's
  // order.
  expect(ids(classesOn('2026-05-20', week))).toEqual([2, 4, 1, 3]);
  expect(classesOn('2026-05-21', week)).toEqual([]);
  // Instructors are matched by id, so a name that has changed since the choice does no harm. Class
  // 1 then fails on its type and class 3 for having no instructor.
  const instructor = [{ id: 7, name: 'Renamed since' }];
  expect(ids(applyFilters(week, { gym: [], workoutType: ['Spin'], instructor }))).toEqual([2, 4]);
  // Instructor 7 gives three of the classes but is offered once, where first met.
  expect(choicesIn(week)).toMatchObject({ workoutTypes: ['Yoga', 'Spin'], instructors: [{ id: 7 }, { id: 8 }] });
  // The odd 30 seconds show that minutes are not rounded.
  expect(lengthText({ start: '2026-05-20 10:00:00', end: '2026-05-20 10:45:30' })).toBe('45.5 min');
});

// 600 and 1200 are both 300 away from 900, so the one listed first wins.
test.each([
  [[600, 1200], 600],
  [[1200, 600], 1200],
  [[], undefined],
])('of pictures %j wide, the nearest to 900 pixels is %j wide', (widths, expected) => {
  const assets = widths.map((imageWidth) => ({ type: 'MAIN', imageWidth, contentUrl: String(imageWidth) }));
  // Exactly 900 wide and first in the list, so it would be chosen if the type were ignored.
  const other = { type: 'LOGO', imageWidth: 900, contentUrl: 'logo' };
  // The tests' phone has two pixels to a point.
  expect(getImageUrlForItem({ assets: [other, ...assets] as never }, 450)).toBe(expected?.toString());
});

// An end that is no time gives an empty text instead of a wrong length.
test.each([
  ['10:30', '30 minutes'],
  ['10:45', '45 min'],
  ['11:00', 'an hour'],
  ['11:30', '90 min'],
  ['12:00', '2 hours'],
  ['late', ''],
])('a time from 10:00 to %s is called "%s"', (end, expected) => {
  expect(spanInWords({ start: '2026-05-20 10:00', end: `2026-05-20 ${end}` })).toBe(expected);
});

/**
 * Holds just the two members that the hook is expected to call; addListener returns a function
 * because the caller unsubscribes with it.
 */
const screen = { isFocused: () => true, addListener: () => () => {} } as unknown as NavigationProp<ParamListBase>;
const inScreen = ({ children }: { children: ReactNode }) =>
  createElement(NavigationContext, { value: screen }, children);

test('what could not be read says so until a further try has worked, or the member asks for one', async () => {
  // Replaced whenever a request starts, so it settles the latest one; it must be called after the
  // request has begun.
  let end = (_worked: boolean) => {};
  const ask = () =>
    new Promise<string>((resolve, reject) => {
      end = (worked) => (worked ? resolve('All') : reject(new Error('No connection')));
    });
  const { result } = await renderHook(() => useBrpQuery({ key: ['anything'], ask, keptMs: 0 }), { wrapper: inScreen });
  expect(result.current).toMatchObject({ loading: true, failed: false });
  await act(() => end(false));
  await waitFor(() => expect(result.current).toMatchObject({ loading: false, failed: true }));

  // A try that the member did not ask for: the failure stays in view and no loading shows. The
  // void keeps act from waiting for a promise that settles only when end is called.
  await act(() => void serverCache.refetchQueries({ queryKey: ['anything'] }));
  expect(result.current).toMatchObject({ loading: false, failed: true });
  await act(() => end(false));
  // Asked for by the member, so loading takes the place of the failure until this try is settled.
  await act(() => void result.current.onRefresh());
  expect(result.current.loading).toBe(true);
  await act(() => end(true));
  await waitFor(() => expect(result.current).toMatchObject({ data: 'All', loading: false, failed: false }));
});

test('terms keep their headings, lists and signs, and nothing that would run', () => {
  // The escaped tag near the end must survive as the text "<b>", while the script goes together
  // with the paragraph inside it, and the image with its handler.
  const html = `<h1>Terms</h1><p>Food &amp; drinks: 50&nbsp;kr &#8211; see <a href="x">here</a>.</p>
    <ul><li>No <b>glass</b></li></ul><script>alert('<p>no</p>')</script>&lt;b&gt;<img src=x onerror=alert(1)>`;
  expect(readTerms(html)).toEqual([
    { text: 'Terms', heading: 1 },
    { text: 'Food & drinks: 50 kr – see here.' },
    { text: '•  No glass' },
    { text: '<b>' },
  ]);
});

// The Swedish code is taken off without putting a 0 in its place, but a 0 in brackets stays.
// Invisible direction marks and unusual hyphens go too, and a foreign code keeps its plus sign.
test.each([
  ['0701234567', '0701234567'],
  ['+46 70 123 45 67', '701234567'],
  ['0046-(0)70-123 45 67', '0701234567'],
  ['\u202a070‑123.45/67\u202c', '0701234567'],
  ['+47 12 34 56 78', '+4712345678'],
])('Swish gets the number %s as %s', (typed, sent) => {
  expect(swishNumber(typed)).toBe(sent);
});

test('the times that the own unfinished orders hold stand among the free ones, until they have begun', () => {
  const falk = { id: 1, name: 'Falk' } as ServiceResource;
  const lund = { id: 2, name: 'Lund' } as ServiceResource;
  const price = { amount: 69500, currency: 'SEK' };
  const slotAt = (hour: number, ...selectableResources: ServiceResource[]): Timeslot => ({
    duration: { start: `2026-05-20T${hour}:00:00Z`, end: `2026-05-20T${hour}:50:00Z` },
    availableSlots: 1,
    availableCapacity: [],
    selectableResources,
    price,
  });
  const orders = [10, 12, 13, 15].map((hour) => ({
    order: hour,
    name: 'Massage',
    state: 'unpaid' as const,
    left: price.amount,
    time: { service: 5, timeslot: slotAt(hour, falk), resource: falk },
  }));
  const free = [slotAt(12, lund), slotAt(14, lund)];
  // At 11:00 the order for 10:00 has begun and drops out. The one for 12:00 adds Falk to the slot
  // that Lund already has, while 13:00 and 15:00 become slots of their own, put in order of time.
  const offered = withHeldTimes(free, orders, 5, Date.parse('2026-05-20T11:00:00Z'));
  expect(offered).toEqual([slotAt(12, lund, falk), slotAt(13, falk), slotAt(14, lund), slotAt(15, falk)]);
});
