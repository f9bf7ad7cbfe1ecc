export interface Track {
  url: string;
  title: string;
  artist: string;
  artwork?: string;
}

export interface TrackStatus {
  /** "none" until a track is loaded, and again when it could not be played. */
  state: 'none' | 'loading' | 'playing' | 'paused';
  /** Seconds. */
  position: number;
  duration: number;
}

export const NO_TRACK: TrackStatus = { state: 'none', position: 0, duration: 0 };

let status = NO_TRACK;
const listeners = new Set<() => void>();

export const getTrackStatus = (): TrackStatus => status;

export function onTrackStatus(listener: () => void): () => void {
  listeners.add(listener);
  return () => void listeners.delete(listener);
}

/** For the track player alone. */
export function setTrackStatus(next: TrackStatus): void {
  status = next;
  for (const listener of listeners) listener();
}
