import { trackPlayer } from './trackPlayer';
import { getTrackStatus } from './trackStatus';

const mockPhone = { sounds: false, tell: (_status: object) => {} };

/** Removed, a phone's player sounds on until its memory is needed. */
jest.mock('expo-audio', () => ({
  setAudioModeAsync: async () => {},
  createAudioPlayer: () => ({
    addListener: (_event: string, listener: typeof mockPhone.tell) => Object.assign(mockPhone, { tell: listener }),
    replace() {},
    setActiveForLockScreen() {},
    clearLockScreenControls() {},
    remove() {},
    play: () => Object.assign(mockPhone, { sounds: true }),
    pause() {
      mockPhone.sounds = false;
      return null;
    },
  }),
}));

const start = async () => {
  trackPlayer.start({ url: 'https://example.com/a.mp3', title: 'Breathing', artist: 'Kim' });
  await new Promise(setImmediate);
};

test('a track that is stopped is silent, and heard of no more', async () => {
  await start();
  expect(mockPhone.sounds).toBe(true);
  trackPlayer.stop();
  mockPhone.tell({ isLoaded: true, playing: false, currentTime: 5 });
  expect([mockPhone.sounds, getTrackStatus().state]).toEqual([false, 'none']);
});

test('an effect may pause, though Android answers with null, which is no way to clean up', async () => {
  await start();
  expect(trackPlayer.pause()).toBeUndefined();
});

test('a track that failed stays so until it is started again, though the phone tells of the failure only once', async () => {
  await start();
  mockPhone.tell({ isLoaded: false, error: 'Not found' });
  mockPhone.tell({ isLoaded: false, error: null });
  expect(getTrackStatus().state).toBe('failed');
  await start();
  mockPhone.tell({ isLoaded: true, playing: true, currentTime: 0, error: null });
  expect(getTrackStatus().state).toBe('playing');
});
