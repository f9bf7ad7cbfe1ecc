/*
 * Checks that a question's promise settles with the button pressed, and that a sign-out silences
 * one still open.
 */
import { phone, pressAlertButton } from '@test/device';
import { endSession } from '@/api/session';
import { confirm } from './alerts';

const eventTurn = () => new Promise((resolve) => setTimeout(resolve));

test('a question ends with its answer, but never once the member has signed out', async () => {
  const answered = jest.fn();
  const ask = () => void confirm('Delete?', 'Weight', { yes: 'Delete' }).then(answered);
  ask();
  ask();
  pressAlertButton('Delete');
  pressAlertButton('Cancel');
  await eventTurn();
  expect(answered.mock.calls).toEqual([[true], [false]]);

  ask();
  // The alert stays on the screen, so its button can still be pressed; that answer must reach
  // nobody, and the count stays at two.
  endSession();
  expect(phone.alerts).toMatchObject([{ title: 'Delete?', message: 'Weight' }]);
  pressAlertButton('Delete');
  await eventTurn();
  expect(answered).toHaveBeenCalledTimes(2);
});
