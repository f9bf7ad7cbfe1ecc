import type { StyleProp, ViewStyle } from 'react-native';
import type { VideoRecord } from '@/api/workouts/records';

/** The states that every kind of video reports. YouTube also reports -1 (not started), 3 (buffering) and 5 (cued). */
export const PlayerState = { ended: 0, playing: 1, paused: 2 } as const;

export interface PlayerHandle {
  play(): void;
  pause(): void;
  togglePlay(): void;
}

export interface PlaybackProps {
  video: VideoRecord;
  /** A file or stream plays while this is set and pauses while it is clear; YouTube reads it only at the start. */
  autoPlay?: boolean;
  loop?: boolean;
  /** Lets the screen turn, hides the status bar and shows the controls. */
  fullScreen?: boolean;
  /** It is part of a page, which does neither: a file then does so in the system's own full-screen player. */
  inPage?: boolean;
  showControls?: boolean;
  /** YouTube always has sound. */
  sound?: boolean;
  resizeMode?: 'contain' | 'cover';
  style?: StyleProp<ViewStyle>;
  onStateChange?: (state: number) => void;
}

/** What only a YouTube video reports. */
export interface YoutubeEvents {
  onReady?: (event: unknown) => void;
  onError?: (event: unknown) => void;
  /** The position in seconds, twice a second. */
  onPlaying?: (seconds: number) => void;
  onDurationReady?: (seconds: number) => void;
}
