/**
 * Keeps the status of the track in one variable, shared by the player that writes it and the code
 * that shows it. `setTrackStatus` replaces the object before it calls the listeners, which get no
 * argument and read the new one with `getTrackStatus`.
 */
export interface Track {
  url: string;
  title: string;
  artist: string;
  artwork?: string;
}

export interface TrackStatus {
  /** "none" until the first track is chosen. */
  state: 'none' | 'loading' | 'playing' | 'paused' | 'failed';
  /** Seconds. */
  position: number;
  /**
   * Seconds too, and 0 while the length is unknown.
   */
  duration: number;
}

export const NO_TRACK: TrackStatus = { state: 'none', position: 0, duration: 0 };
export const FAILED_TRACK: TrackStatus = { ...NO_TRACK, state: 'failed' };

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
