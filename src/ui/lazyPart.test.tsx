/*
 * Draws lazy parts whose loading or drawing fails, and checks what is left on the screen and how
 * each comes back. A plain part stays empty and is retried by an app event, while a page or text
 * offers a Retry button. Calls of `load` are counted to show when code is fetched.
 */
import { act, render, screen, userEvent } from '@testing-library/react-native';
import { Text } from 'react-native';
import { appEvents } from '@/lib/appEvents';
import * as reports from '@/platform/reports';
import { lazyPart } from './lazyPart';

const Greeting = ({ name }: { name: string }) => <Text>Hello {name}</Text>;

/** Fails at the first try. */
function onSecondTry() {
  const load = jest.fn(async () => Greeting);
  return load.mockRejectedValueOnce(new Error('offline'));
}

// Failures are provoked here, so reporting them is muted.
beforeEach(() => jest.spyOn(reports, 'reportError').mockImplementation());
afterEach(() => jest.restoreAllMocks());

test('a part that cannot be loaded leaves its host alone, and is tried again at the next look', async () => {
  const load = onSecondTry();
  const Part = lazyPart(load);
  await render(
    <>
      <Text>Host</Text>
      <Part name="Jonas" />
    </>,
  );
  expect(screen.getByText('Host')).toBeOnTheScreen();
  expect(load).toHaveBeenCalledTimes(1);

  // No button is offered for a plain part, so this event is what sets off the second load.
  await act(() => appEvents.emit('leftWorkEnded'));
  expect(await screen.findByText('Hello Jonas')).toBeOnTheScreen();
});

test('a part that throws leaves its host alone, and a page that does can be drawn again', async () => {
  // React logs errors that a boundary catches, which would fill the test's output.
  jest.spyOn(console, 'error').mockImplementation();
  // Read at each drawing, so the same loaded component can throw first and work later.
  let broken = true;
  const Odd = () => {
    if (broken) throw new Error('Thrown on purpose');
    return <Text>Sound again</Text>;
  };
  const Part = lazyPart(async () => Odd);
  const Page = lazyPart(async () => Odd, { isPage: true });
  await render(
    <>
      <Text>Host</Text>
      <Part />
      <Page />
    </>,
  );
  const retry = await screen.findByText('Retry');
  expect(screen.getByText('Host')).toBeOnTheScreen();
  broken = false;
  await userEvent.press(retry);
  // One, not two: the page was drawn again by its button, while the plain part has no fallback to
  // press and stays empty.
  expect(screen.getAllByText('Sound again')).toHaveLength(1);
});

test.each([
  ['page', { isPage: true }],
  ['text', { isText: true }],
])('a %s that cannot be loaded says so, and one that has arrived is not fetched again', async (_, options) => {
  const load = onSecondTry();
  const Page = lazyPart(load, options);
  const { unmount } = await render(<Page name="Maja" />);
  await userEvent.press(await screen.findByText('Retry'));
  expect(await screen.findByText('Hello Maja')).toBeOnTheScreen();

  await unmount();
  // `getByText` doesn't wait, so the greeting must be there with the first drawing. The two loads
  // are the failed one and its retry; the new mount adds none.
  await render(<Page name="Jonas" />);
  expect(screen.getByText('Hello Jonas')).toBeOnTheScreen();
  expect(load).toHaveBeenCalledTimes(2);
});
