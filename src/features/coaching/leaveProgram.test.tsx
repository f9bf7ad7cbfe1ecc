/*
 * Leaves a program through the mounted app while a post is half written. The order matters: the
 * text has to be in its field before the thunk is dispatched, or there would be nothing begun that
 * could raise a second question.
 */
import { mountApp } from '@test/app';
import { phone, pressAlertButton } from '@test/device';
import { eventually } from '@test/store';

test('who leaves a program over a begun post is asked once, and its page closes', async () => {
  const { screen, store, path } = await mountApp('pelno', { entry: 'program-meet-up' });
  const { fireEvent } = await import('@testing-library/react-native/pure');
  const { leaveProgram } = await import('./leaveProgram');
  await fireEvent.press(await screen.findByText('Meet up', {}, { timeout: 60_000 }));
  await fireEvent.changeText(await screen.findByLabelText('Write something...', {}, { timeout: 10_000 }), 'Hello');
  await screen.findByDisplayValue('Hello');
  const [program] = Object.values(store.getState().home.activePrograms);
  if (!program) throw new Error('No program is open');

  // Not awaited yet: the thunk stays pending until its question is answered, so waiting here would
  // hang the test.
  const leaving = store.dispatch(leaveProgram(program, 'Cancel program'));
  await eventually(() => pressAlertButton('Yes'));
  await leaving;
  await eventually(() => expect(path()).not.toContain('active_program'));
  // A second question, about the post, would show up here.
  expect(phone.alerts).toEqual([]);
}, 120_000);
