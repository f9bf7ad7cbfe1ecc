import { createAudioPlayer, setAudioModeAsync } from 'expo-audio';
import { Platform } from 'react-native';
import { getTrackStatus } from './trackStatus';

export interface ShortSound {
  /** From the start, over whatever else the phone is playing. */
  play(): Promise<void>;
  /** Frees the player once it has played to its end. */
  releaseWhenDone(): void;
}

export function loadShortSound(asset: number | string): ShortSound {
  // On iPhones, giving up the audio session after a cue would silence the exercise's video. Android would keep the music
  // of other apps silent for it.
  const player = createAudioPlayer(asset, { keepAudioSessionActive: Platform.OS === 'ios' });
  return {
    async play() {
      // The mode is the whole app's, and a track that is playing needs its own.
      if (getTrackStatus().state !== 'playing') {
        // What is left out goes back to its default, and a paused track may still be started from the lock screen.
        await setAudioModeAsync({
          playsInSilentMode: true,
          shouldPlayInBackground: true,
          interruptionMode: 'mixWithOthers',
        });
      }
      await player.seekTo(0);
      player.play();
    },
    releaseWhenDone() {
      player.addListener(
        'playbackStatusUpdate',
        ({ didJustFinish, error }) => (didJustFinish || error) && player.remove(),
      );
    },
  };
}
