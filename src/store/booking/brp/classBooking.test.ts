/*
 * Books classes in the sandbox to check what the member hears when an answer is lost or two
 * classes clash.
 */
import { phone } from '@test/device';
import { sandbox } from '@test/sandbox';
import { signedInStore } from '@test/store';
import { BrpClassService } from '@/api/booking/classServices';
import { addDays, today } from '@/lib/days';
import { classId, demoIndex, units } from '../../../../sandbox/booking/classIds';
import { bookActivity } from './classBooking';
import { getBrpCredentials } from './credentials';

test('a class whose answer was lost is booked, and clashes with itself at the next try; with another, the member is told', async () => {
  const { dispatch } = await signedInStore();
  await dispatch(getBrpCredentials('brekkoid'));
  // Two units with the same day and the same index, hence classes that overlap.
  const [id, sameTime] = [units.granholm, units.bjorkvik].map((unit) =>
    classId(unit, addDays(today(), 1), demoIndex.free),
  );
  // The answer is dropped after the booking is made, so `bookActivity` has to find it among the
  // member's bookings.
  await sandbox.rule({ operation: 'BookActivity', drop: true, afterwards: true });
  await bookActivity(Number(id), true, () => {});
  // Refused as a clash, but the class itself is among the bookings, so no alert appears.
  await bookActivity(Number(id), true, () => {});
  expect(phone.alerts).toEqual([]);
  await bookActivity(Number(sameTime), true, () => {});
  expect(phone.alerts[0]?.message).toContain('at the same time');
  expect(await BrpClassService.bookings()).toHaveLength(6);
});
