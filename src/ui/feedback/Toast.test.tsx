/*
 * Checks on fake timers that a new message gets its own 3000 ms, and that an expired toast shows
 * again when its words change.
 */
import { act, render, screen } from '@testing-library/react-native';
import { Toast } from './Toast';

const wait = (ms: number) => act(() => jest.advanceTimersByTime(ms));

test('a second message in the same toast stays as long as the first', async () => {
  jest.useFakeTimers();
  const onHidden = jest.fn();
  await render(<Toast title="Saved" text="Adding" display onHidden={onHidden} />);
  await wait(2000);
  await screen.rerender(<Toast title="Saved" text="Added" display onHidden={onHidden} />);
  // 2000 ms went by before the change, so a timer still running from the first message would have
  // ended by now.
  await wait(2999);
  expect(screen.getByText('Added')).toBeOnTheScreen();
  expect(onHidden).not.toHaveBeenCalled();
  await wait(1);
  // The text stays in the tree, but the query skips it once the box is `aria-hidden`.
  expect(screen.queryByText('Added')).toBeNull();

  // Its owner has not cleared `display`, and yet has something new to say.
  await screen.rerender(<Toast title="Failed" display />);
  expect(screen.getByText('Failed')).toBeOnTheScreen();
});
