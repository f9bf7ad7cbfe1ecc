import { type AudioPlayer, type AudioStatus, createAudioPlayer, setAudioModeAsync } from 'expo-audio';
import { Platform } from 'react-native';
import { mediaAddress } from './mediaAddress';
import { reportError } from './reports';
import { FAILED_TRACK, getTrackStatus, NO_TRACK, setTrackStatus, type Track, type TrackStatus } from './trackStatus';

const PROGRESS_MS = 250;

let player: AudioPlayer | undefined;

const report = (error: unknown) => reportError('The track player failed', error);

function toTrackStatus(status: AudioStatus): TrackStatus {
  const duration = status.duration || 0;
  if (status.error) return FAILED_TRACK;
  if (status.didJustFinish) return { state: 'paused', position: 0, duration };
  const waiting = status.isBuffering || !status.isLoaded ? 'loading' : 'paused';
  return { state: status.playing ? 'playing' : waiting, position: status.currentTime, duration };
}

function follow(status: AudioStatus): void {
  // Phones tell of a failure once, and then go on telling of a track that isn't loaded.
  if (getTrackStatus().state === 'failed' && !status.isLoaded) return;
  setTrackStatus(toTrackStatus(status));
  if (!status.didJustFinish) return;
  trackPlayer.pause();
  void trackPlayer.seekTo(0);
}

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
    player.setActiveForLockScreen(true, { title, artist, artworkUrl: artwork && mediaAddress(artwork) });
    trackPlayer.play();
  },

  play(): void {
    // The system gives its lock-screen controls only to a player that does not mix.
    setAudioModeAsync({ playsInSilentMode: true, shouldPlayInBackground: true, interruptionMode: 'doNotMix' })
      .then(() => player?.play())
      .catch(report);
  },

  // Android's player answers with null, which React would call as an effect's way to clean up.
  pause: (): void => void player?.pause(),

  /** Silences the track and forgets it. */
  stop(): void {
    // A player that is only removed sounds on until its memory is needed.
    player?.pause();
    player?.clearLockScreenControls();
    player?.remove();
    player = undefined;
    setTrackStatus(NO_TRACK);
  },

  seekTo: async (seconds: number): Promise<void> => player?.seekTo(seconds).catch(report),
};

/** Readies playback in the background. The audio library's own service answers the remote play and pause. */
export function playbackService(): void {
  setAudioModeAsync({ shouldPlayInBackground: true, interruptionMode: 'mixWithOthers' }).catch(report);
}
