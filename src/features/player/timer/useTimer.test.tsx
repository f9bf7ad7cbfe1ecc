/*
 * Runs the timer hook on fake timers, with the audio player and the app state listener replaced by
 * mocks. Each test goes through `start`, then moves time with `wait`, which fires due timers, or
 * `stall`, which only shifts the clock. What was played and who listens is collected in two shared
 * collections that the tests read back.
 */
import { act, renderHook } from '@testing-library/react-native';
import { AppState, type AppStateStatus } from 'react-native';
import { initSoundUtils } from '@/features/media/sounds';
import { useTimer } from './useTimer';

const mockPlayed: unknown[] = [];
// Jest lifts this factory above the imports, and lets it use an outer variable only because its
// name begins with `mock`. The counter is not reset between tests, so only the first two players
// get a name.
jest.mock('expo-audio', () => {
  let created = 0;
  return {
    setAudioModeAsync: async () => {},
    createAudioPlayer() {
      const name = ['end', 'cue'][created++];
      return { seekTo: async () => {}, play: () => mockPlayed.push(name) };
    },
  };
});

const listeners = new Set<(state: AppStateStatus) => void>();
const appGoes = (state: AppStateStatus) => act(() => [...listeners].map((listener) => listener(state)));
const wait = (ms: number) => act(() => jest.advanceTimersByTimeAsync(ms));
/** Time passes and no timer fires, as while the app is busy or asleep. */
const stall = (ms: number) => jest.setSystemTime(Date.now() + ms);

type Options = Parameters<typeof useTimer>[0];

async function start(options: Partial<Options>) {
  const onTimeOver = jest.fn(options.onTimeOver);
  // `onTimeOver` comes last, so no rerender can replace the spy.
  const drawn = jest.fn((props: Partial<Options>) =>
    useTimer({ initialTime: 10, running: true, ...options, ...props, onTimeOver }),
  );
  const hook = await renderHook(drawn, { initialProps: {} });
  return { ...hook, onTimeOver, drawn, time: () => hook.result.current.time() };
}

beforeEach(() => {
  jest.useFakeTimers();
  initSoundUtils();
  mockPlayed.length = 0;
  jest.spyOn(AppState, 'addEventListener').mockImplementation((_event, listener) => {
    listeners.add(listener);
    return { remove: () => void listeners.delete(listener) };
  });
});

test('it runs out once and on time, sounds its cues, and never redraws its owner', async () => {
  const { time, onTimeOver, drawn } = await start({});
  await wait(9999);
  expect([time(), onTimeOver.mock.calls.length]).toEqual([1, 0]);
  await wait(5000);
  expect([time(), onTimeOver.mock.calls.length]).toEqual([0, 1]);
  expect(mockPlayed).toEqual([...Array(5).fill('cue'), 'end']);
  expect(drawn).toHaveBeenCalledTimes(1);
});

// Four of the five half seconds run, so 10 becomes 8. The stall and the wait then take 5 seconds
// in a single step.
test('neither redrawing, pausing nor a late step makes it longer', async () => {
  const { time, rerender } = await start({});
  for (const running of [true, true, false, true, true]) {
    await rerender({ running });
    await wait(500);
  }
  expect(time()).toBe(8);
  stall(4000);
  await wait(1000);
  expect(time()).toBe(3);
});

// The second return to active finds a run under way and must not start another.
test.each([
  [false, 9],
  [true, 4],
])('when the background counts (%s), 5 seconds there leave %i, however often it comes back', async (counts, left) => {
  const { time } = await start({ countsInBackground: counts });
  await appGoes('background');
  stall(5000);
  await appGoes('active');
  await appGoes('active');
  await wait(1000);
  expect(time()).toBe(left);
});

// A length of 0 becomes 1 second, so three seconds hold three rounds.
test('a restarted round runs on, and nothing is left running when the owner goes', async () => {
  const { onTimeOver, unmount } = await start({ initialTime: 0, onTimeOver: (timer) => timer.restart() });
  await wait(3000);
  await unmount();
  await wait(3000);
  expect(onTimeOver).toHaveBeenCalledTimes(3);
  expect(listeners.size).toBe(0);
});
