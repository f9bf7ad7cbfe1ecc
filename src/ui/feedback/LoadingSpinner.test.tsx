/*
 * Takes one spinner through two showings on fake timers, to pin that the least time is counted
 * afresh at each of them.
 */
import { act, render, screen } from '@testing-library/react-native';
import { LoadingSpinner } from './LoadingSpinner';

const wait = (ms: number) => act(() => jest.advanceTimersByTime(ms));
const isShown = () => screen.queryByRole('progressbar') !== null;

test('the spinner stays its least time at each showing, and after that goes at once', async () => {
  jest.useFakeTimers();
  await render(<LoadingSpinner show />);
  await wait(2000);
  await screen.rerender(<LoadingSpinner show={false} />);
  expect(isShown()).toBe(false);

  await screen.rerender(<LoadingSpinner show />);
  await wait(200);
  await screen.rerender(<LoadingSpinner show={false} />);
  // 200 ms with `show` set and 549 without make 749, one short of the default 750.
  await wait(549);
  expect(isShown()).toBe(true);
  await wait(1);
  expect(isShown()).toBe(false);
});
