import { phone, pressAlertButton } from '@test/device';
import { endSession } from '@/api/session';
import { confirm } from './dialogs';

const eventTurn = () => new Promise((resolve) => setTimeout(resolve));

test('a question resolves to its answer, but never once the member has signed out', async () => {
  const answered = jest.fn();
  const ask = () => void confirm('Delete?', 'Weight', { yes: 'Delete' }).then(answered);
  ask();
  pressAlertButton('Delete');
  ask();
  pressAlertButton('Cancel');
  await eventTurn();
  expect(answered.mock.calls).toEqual([[true], [false]]);

  ask();
  endSession();
  expect(phone.alerts).toMatchObject([{ title: 'Delete?', message: 'Weight' }]);
  pressAlertButton('Delete');
  await eventTurn();
  expect(answered).toHaveBeenCalledTimes(2);
});

test('a double tap is asked once, and only the first of the two goes ahead', async () => {
  const answered = jest.fn();
  for (const tap of [1, 2]) void confirm('Delete?').then((isSure) => answered(tap, isSure));
  expect(phone.alerts).toHaveLength(1);
  pressAlertButton('Yes');
  await eventTurn();
  expect(answered.mock.calls).toEqual([
    [1, true],
    [2, false],
  ]);
});
