/*
 * Tests how the phone's video view answers the player's events, with a fake `expo-video` whose
 * player is one object shared by the tests, so its fields carry over from one to the next. `show`
 * draws the view, `tell` sends it an event as the player would, and `playAgain` lets time pass and
 * says whether the view called `play` in it.
 */
import { act, render, screen } from '@testing-library/react-native';
import type { VideoPlayer, VideoSource } from 'expo-video';
import { AppState, Platform } from 'react-native';
import { VideoView, type VideoViewProps } from './VideoView';

const mockPlayer = {
  source: undefined as VideoSource | undefined,
  listeners: {} as Record<string, (event: object) => void>,
  status: 'readyToPlay',
  audioTrack: 'the first',
  staysActiveInBackground: false,
  isExternalPlaybackActive: false,
  // Keeps one listener for each name, the latest, so `remove` has nothing to do.
  addListener(name: string, listener: () => void) {
    mockPlayer.listeners[name] = listener;
    return { remove() {} };
  },
  play: jest.fn(),
  pause: jest.fn(),
};

// Jest lifts this above the imports, so the factory may use outer variables only if their names
// begin with `mock`, and requires React itself.
jest.mock('expo-video', () => ({
  VideoView: 'VideoView',
  // The state's initializer runs once for each mounted view, so later renders neither set the
  // player up again nor change its source.
  useVideoPlayer: (source: VideoSource, setUp: (player: VideoPlayer) => void) =>
    require('react').useState(() => {
      setUp(mockPlayer as never);
      return Object.assign(mockPlayer, { source });
    })[0],
}));

const onAndroid = Platform.OS === 'android';
const tell = (name: string, event: object) => act(async () => mockPlayer.listeners[name]?.(event));
/**
 * The view tries again every 1000 ms, so three seconds leave room for several tries. Earlier calls
 * are cleared first, or the `play` of the first drawing would count.
 */
const playAgain = async () => {
  mockPlayer.play.mockClear();
  await act(() => jest.advanceTimersByTimeAsync(3000));
  return mockPlayer.play.mock.calls.length > 0;
};

async function show(props: Partial<VideoViewProps>) {
  const on = { onPlaying() {}, onPause() {}, onEnd() {}, onError() {}, onFullScreen() {}, onBuffering: jest.fn() };
  const usual = { fit: 'cover', paused: false, covered: false, muted: true, loop: true, controls: false } as const;
  const address = 'https://example.com/squat.mp4';
  await render(<VideoView {...{ address, label: 'Squat', fullScreen: false, ...usual, ...on, ...props }} />);
  return on;
}

beforeEach(() => {
  jest.useFakeTimers();
  Object.assign(AppState, { currentState: 'active' });
});

test("an exercise's video goes on after a call or a look at another app, and one with controls waits for the member", async () => {
  await show({});
  await tell('playingChange', { isPlaying: true });
  Object.assign(AppState, { currentState: 'background' });
  // The fake has no duration and its status is 'readyToPlay', so the view takes this neither for
  // the end nor for buffering, but for a stop from outside.
  await tell('playingChange', { isPlaying: false });
  expect(await playAgain()).toBe(false);
  Object.assign(AppState, { currentState: 'active' });
  expect(await playAgain()).toBe(true);
  await tell('playingChange', { isPlaying: true });
  // Playing has ended the hold-up and with it the timer, so no further `play` comes.
  expect(await playAgain()).toBe(false);

  await screen.unmount();
  await show({ controls: true });
  await tell('playingChange', { isPlaying: false });
  expect(await playAgain()).toBe(false);
});

test('Android fetches a loop once, and a silent video takes no button of the earbuds', async () => {
  await show({});
  expect(mockPlayer).toMatchObject({ source: { useCaching: onAndroid }, audioTrack: onAndroid ? null : 'the first' });
});

test('a stream that plays is not waited for, and one on a television plays on while the phone is locked', async () => {
  const { onBuffering } = await show({ controls: true });
  await tell('statusChange', { status: 'loading' });
  // No 'readyToPlay' is sent in between: the start alone has to end the waiting.
  await tell('playingChange', { isPlaying: true });
  expect(onBuffering).toHaveBeenLastCalledWith(false);
  for (const isExternalPlaybackActive of [true, false]) {
    await tell('isExternalPlaybackActiveChange', { isExternalPlaybackActive });
    expect(mockPlayer.staysActiveInBackground).toBe(isExternalPlaybackActive);
  }
});

test('a video on a television goes on there behind another page, and is silent once it is back on the phone', async () => {
  // Set before the drawing, because the effect that pauses a covered video reads it then.
  mockPlayer.isExternalPlaybackActive = true;
  mockPlayer.pause.mockClear();
  await show({ controls: true, covered: true });
  expect(mockPlayer.pause).not.toHaveBeenCalled();
  // No prop changes here, so that effect does not run again, and the one pause has to come from
  // the listener.
  mockPlayer.isExternalPlaybackActive = false;
  await tell('isExternalPlaybackActiveChange', { isExternalPlaybackActive: false });
  expect(mockPlayer.pause).toHaveBeenCalledTimes(1);
});
