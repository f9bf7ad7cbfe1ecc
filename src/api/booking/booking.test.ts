/*
 * Runs the booking services against the sandbox and pins what callers rely on: how times are
 * written, which code a refusal gives, the round of booking and cancelling, and how damaged or
 * empty lists are read. `bookingStore` prepares a member who can book, and `sandbox.rule` sets the
 * reply to one named operation.
 */
import { sandbox } from '@test/sandbox';
import { signedInStore } from '@test/store';
import { addDays, today } from '@/lib/days';
import { getBrpCredentials } from '@/store/booking/brp/credentials';
import { classId, demoIndex, units } from '../../../sandbox/booking/classIds';
import { ResponseError } from '../ResponseError';
import { refusalOf } from './BrpPurchaseService';
import { BrpTermsService } from './BrpTermsService';
import { brpTime } from './brpTime';
import { BrpClassService, BrpUnitService } from './classServices';

const tomorrow = addDays(today(), 1);
/**
 * The id is worked out from gym, day and index, so a test can name a class before it has loaded a
 * list.
 */
const demoClass = (name: keyof typeof demoIndex) => classId(units.granholm, tomorrow, demoIndex[name]);

/**
 * The order matters: sign in first, then fetch the credentials. With `signedInStore` alone there
 * is no customer id, which a test below uses to see the services reject.
 */
async function bookingStore(email?: string) {
  const store = await signedInStore(email);
  await store.dispatch(getBrpCredentials('brekkoid'));
  return store;
}

test('times are sent in English text form, whatever the zone', () => {
  // The offset is left open because it depends on the machine. The `$` shows that the zone's name
  // in brackets was cut off.
  expect(brpTime('2026-12-21')).toMatch(/^Mon Dec 21 2026 00:00:00 GMT[+-]\d{4}$/);
});

// The last row is a `ResponseError` too, but without a body its `serverError` is {}, which
// `refusalOf` takes for no refusal at all.
test.each([
  [{ errorCode: 'TOO_LATE_TO_CANCEL_RULE' }, 'TOO_LATE_TO_CANCEL_RULE'],
  [{ message: 'No' }, ''],
  [undefined, undefined],
])('a reply of %j refuses with the code %j', (body, code) => {
  expect(refusalOf(new ResponseError({ status: 403, statusText: '' }, body))).toBe(code);
});

test('a class is booked and cancelled by the id of its record, and terms come before the first booking', async () => {
  await bookingStore('new@example.com');
  const id = demoClass('lastPlace');
  // A refused booking resolves with a code in `errorMessage`; it does not reject.
  expect((await BrpClassService.book(id)).errorMessage).toBe('BOOKING_TERMS_NOT_ACCEPTED');
  expect(await BrpTermsService.load()).toContain('Booking terms');
  await BrpTermsService.accept();

  const { booking } = await BrpClassService.book(id);
  expect(booking).toMatchObject({ type: 'groupActivityBooking', groupActivity: { id } });
  expect((await BrpClassService.oneClass(units.granholm, id)).slots?.leftToBook).toBe(0);
  expect((await BrpClassService.book(id)).errorMessage).toBe('BOOKING_CLASHES_WITH_OTHER_BOOKING');

  const bookingId = booking?.groupActivityBooking?.id ?? 0;
  // The right id with the wrong type is turned down and leaves the booking in place, so the next
  // line can still cancel it.
  expect((await BrpClassService.cancel(bookingId, 'waitingListBooking')).success).toBe(false);
  expect((await BrpClassService.cancel(bookingId, 'groupActivityBooking')).success).toBe(true);
  expect(await BrpClassService.bookings()).toEqual([]);
});

test('classes come by week, gym and category; one that cannot be read costs its row, and strangers get nothing', async () => {
  const search = { start: brpTime(today()), end: brpTime(tomorrow), businessUnitIds: [units.granholm, units.bjorkvik] };
  await signedInStore();
  await expect(BrpClassService.classes(search)).rejects.toThrow();
  await expect(BrpClassService.bookings()).rejects.toThrow('no customer');

  await bookingStore();
  const all = await BrpClassService.classes(search);
  expect(new Set(all.map(({ businessUnit }) => businessUnit.name))).toEqual(new Set(['Granholm', 'Björkvik']));
  const webCategories = await BrpUnitService.webCategories();
  const calm = await BrpClassService.classes({ ...search, webCategory: webCategories[1]?.id });
  expect(calm.length).toBeLessThan(all.length);

  // Row 0 is whole, row 1 lacks its duration and row 2 its slots. Only row 1 is dropped: a class
  // can do without slots, but not without a duration.
  const damaged = { data: { groupActivities: [all[0], { ...all[1], duration: null }, { ...all[2], slots: null }] } };
  await sandbox.rule({ operation: 'GroupActivitiesQuery', body: damaged });
  expect((await BrpClassService.classes(search)).map(({ id }) => id)).toEqual([all[0]?.id, all[2]?.id]);
});

test('null in place of a list means that there is nothing in it, unless the service tells of an error', async () => {
  await bookingStore();
  const answer = (body: object) => sandbox.rule({ operation: 'BookingsQuery', body });
  await answer({ data: { bookings: null } });
  expect(await BrpClassService.bookings()).toEqual([]);
  // The data is the same null as above, so `errors` alone turns an empty list into a failure.
  await answer({ data: { bookings: null }, errors: [{ message: 'Out of order' }] });
  await expect(BrpClassService.bookings()).rejects.toThrow();
});
