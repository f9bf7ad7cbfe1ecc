import {
  type AudioMetadata,
  type AudioPlayer,
  type AudioStatus,
  createAudioPlayer,
  setAudioModeAsync,
} from 'expo-audio';
import { Platform } from 'react-native';
import { isWebAddress } from '@/lib/addresses';
import { onAppStateChange } from './appState';
import { mediaAddress } from './mediaAddress';
import { reportError } from './reports';
import { FAILED_TRACK, getTrackStatus, NO_TRACK, setTrackStatus, type Track, type TrackStatus } from './trackStatus';

const PROGRESS_MS = 250;
// An iPhone refuses the second without the first.
const TRACK_MODE = { playsInSilentMode: true, shouldPlayInBackground: true };

let player: AudioPlayer | undefined;
/** An iPhone tells of a line that is stalled also when the track was paused there. */
let isWanted = false;
/** For the lock screen. */
let labels: AudioMetadata = {};
let hasControls = false;

const report = (error: unknown) => reportError('The track player failed', error);

function toTrackStatus(status: AudioStatus): TrackStatus {
  const duration = status.duration || 0;
  if (status.error) return FAILED_TRACK;
  if (status.didJustFinish) return { state: 'paused', position: 0, duration };
  const waiting = isWanted && (status.isBuffering || !status.isLoaded) ? 'loading' : 'paused';
  return { state: status.playing ? 'playing' : waiting, position: status.currentTime, duration };
}

function follow(status: AudioStatus): void {
  // Phones tell of a failure once, and then go on telling of a track that isn't loaded.
  if (getTrackStatus().state === 'failed' && !status.isLoaded) return;
  setTrackStatus(toTrackStatus(status));
  if (!status.didJustFinish) return;
  trackPlayer.pause();
  void trackPlayer.seekTo(0);
  // Its notification would stay for days.
  if (Platform.OS === 'android') dropControls();
}

function dropControls(): void {
  player?.clearLockScreenControls();
  hasControls = false;
}

/** The system gives its lock-screen controls only to an app that does not mix. */
const takeControls = (): Promise<void> => setAudioModeAsync({ ...TRACK_MODE, interruptionMode: 'doNotMix' });

function create(): AudioPlayer {
  const created = createAudioPlayer(null, {
    updateInterval: PROGRESS_MS,
    // On iPhones, a track that gave up the audio session as it pauses would silence the video that it makes way for.
    keepAudioSessionActive: Platform.OS === 'ios',
  });
  created.addListener('playbackStatusUpdate', (status) => created === player && follow(status));
  return created;
}

/** The app's one player of long sounds. It plays on in the background, and goes back to the start at a track's end. */
export const trackPlayer = {
  /** Replaces the track and plays it. */
  start({ url, title, artist, artwork }: Track): void {
    player ??= create();
    setTrackStatus({ ...NO_TRACK, state: 'loading' });
    player.replace({ uri: mediaAddress(url) });
    // Android ends the app over an address that is none.
    const artworkUrl = artwork && isWebAddress(artwork) ? mediaAddress(artwork) : undefined;
    labels = { title, artist, artworkUrl };
    hasControls = false;
    trackPlayer.play();
  },

  play(): void {
    isWanted = true;
    if (!hasControls) player?.setActiveForLockScreen(true, labels);
    hasControls = true;
    takeControls()
      .then(() => isWanted && player?.play())
      .catch(report);
  },

  // Android's player answers with null, which React would call as an effect's way to clean up.
  pause(): void {
    isWanted = false;
    player?.pause();
  },

  /** Silences the track and forgets it. */
  stop(): void {
    // A player that is only removed sounds on until its memory is needed.
    trackPlayer.pause();
    dropControls();
    player?.remove();
    player = undefined;
    setTrackStatus(NO_TRACK);
  },

  seekTo: async (seconds: number): Promise<void> => player?.seekTo(seconds).catch(report),
};

/** Readies playback in the background. The audio library's own service answers the remote play and pause. */
export function playbackService(): void {
  // On an iPhone, a silent video has made the app mix meanwhile.
  onAppStateChange((state) => {
    if (state === 'background' && getTrackStatus().state === 'playing') takeControls().catch(report);
  });
  setAudioModeAsync({ ...TRACK_MODE, interruptionMode: 'mixWithOthers' }).catch(report);
}
