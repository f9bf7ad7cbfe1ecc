/*
 * Runs the phone's track player against a fake audio library and checks the sound, the lock screen
 * and the track status that come of it. The fake notes the player's calls in `mockPhone` and keeps
 * the player's status listener there as `tell`, through which a test speaks as the phone. The
 * player, its status and `mockPhone` outlive a single test, so tests begin by starting a track,
 * which sets the status back to loading.
 */
import type { AudioMetadata, AudioMode } from 'expo-audio';
import { AppState, Platform } from 'react-native';
import { playbackService, trackPlayer } from './trackPlayer';
import { getTrackStatus } from './trackStatus';

/**
 * Jest lifts `jest.mock` above the imports and lets its factory name outer variables only if they
 * begin with `mock`. The factory may run before this line does, so it touches the object only
 * inside functions that are called later.
 */
const mockPhone = { sounds: false, controls: '', refusals: 0, mode: '', tell: (_status: object) => {} };

/** Removed, a phone's player sounds on until its memory is needed. */
jest.mock('expo-audio', () => ({
  async setAudioModeAsync({ playsInSilentMode, shouldPlayInBackground, interruptionMode }: Partial<AudioMode>) {
    Object.assign(mockPhone, { mode: interruptionMode });
    // Counted, not thrown: the player catches a rejected mode and merely reports it, so a test
    // would not notice.
    if (shouldPlayInBackground && !playsInSilentMode) mockPhone.refusals++;
  },
  createAudioPlayer: () => ({
    addListener: (_event: string, listener: typeof mockPhone.tell) => Object.assign(mockPhone, { tell: listener }),
    replace() {},
    setActiveForLockScreen(_isActive: boolean, { title = '', artworkUrl }: AudioMetadata) {
      // Throws for artwork that is no address, so `start` fails here if the player lets one
      // through.
      if (artworkUrl !== undefined) new URL(artworkUrl);
      mockPhone.controls = title;
    },
    clearLockScreenControls: () => Object.assign(mockPhone, { controls: '' }),
    seekTo: async () => {},
    remove() {},
    play: () => Object.assign(mockPhone, { sounds: true }),
    pause() {
      mockPhone.sounds = false;
      return null;
    },
  }),
}));

const start = async () => {
  trackPlayer.start({ url: 'https://example.com/a.mp3', title: 'Breathing', artist: 'Kim', artwork: '' });
  // `play` waits for the audio mode before it sounds. By the next turn of the event loop, those
  // promise callbacks have run.
  await new Promise(setImmediate);
};

test('a track that is stopped is silent, and heard of no more', async () => {
  await start();
  expect(mockPhone.sounds).toBe(true);
  trackPlayer.stop();
  // A late report from the player that was let go. If it were followed, the state would go from
  // "none" to "paused".
  mockPhone.tell({ isLoaded: true, playing: false, currentTime: 5 });
  expect([mockPhone.sounds, getTrackStatus().state]).toEqual([false, 'none']);
});

test('an iPhone takes the mode of the app at its start and of a track', async () => {
  playbackService();
  await start();
  expect(mockPhone.refusals).toBe(0);
});

test('a track that plays has its buttons on the lock screen, also after a silent video', async () => {
  const listening = jest.mocked(AppState.addEventListener);
  playbackService();
  await start();
  mockPhone.tell({ isLoaded: true, playing: true, currentTime: 0 });
  // Stands for the silent video. Going to the background while the status is "playing" must take
  // the mode back.
  mockPhone.mode = 'mixWithOthers';
  for (const [, listener] of listening.mock.calls) listener('background');
  expect(mockPhone.mode).toBe('doNotMix');
});

test('an effect may pause, though Android answers with null, which is no way to clean up', async () => {
  await start();
  expect(trackPlayer.pause()).toBeUndefined();
});

test('a track that failed stays so until it is started again, though the phone tells of the failure only once', async () => {
  await start();
  mockPhone.tell({ isLoaded: false, error: 'Not found' });
  // Without an error but with the track still wanted, this report alone would read as "loading"
  // and hide the failure.
  mockPhone.tell({ isLoaded: false, error: null });
  expect(getTrackStatus().state).toBe('failed');
  await start();
  mockPhone.tell({ isLoaded: true, playing: true, currentTime: 0, error: null });
  expect(getTrackStatus().state).toBe('playing');
});

test('a track that is paused on a stalled line is paused, and the next press plays it', async () => {
  await start();
  const stalled = { isLoaded: true, playing: false, isBuffering: true, currentTime: 5 };
  mockPhone.tell(stalled);
  expect(getTrackStatus().state).toBe('loading');
  trackPlayer.pause();
  // The same report as before the pause: only the player's memory of what is wanted turns
  // "loading" into "paused".
  mockPhone.tell(stalled);
  expect(getTrackStatus().state).toBe('paused');
});

test.each([
  ['android', ''],
  ['ios', 'Breathing'],
] as const)('on %s, a track that has ended leaves "%s" on the lock screen until it plays again', async (os, left) => {
  jest.replaceProperty(Platform, 'OS', os);
  await start();
  trackPlayer.pause();
  expect(mockPhone.controls).toBe('Breathing');
  mockPhone.tell({ isLoaded: true, didJustFinish: true });
  expect(mockPhone.controls).toBe(left);
  // On Android the controls were dropped at the end, so this press has to set them anew. On iOS
  // they were kept.
  trackPlayer.play();
  expect(mockPhone.controls).toBe('Breathing');
});
