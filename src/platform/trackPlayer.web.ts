/*
 * Plays the app's long sounds in a browser through one audio element and copies its state to the
 * shared track status. `start` makes the element when there is none and gives it the new address;
 * from then on its media events lead to `follow`, which reads the element itself and not the
 * event.
 */
import type * as Phone from './trackPlayer';
import { FAILED_TRACK, NO_TRACK, setTrackStatus } from './trackStatus';

let audio: HTMLAudioElement | undefined;

function follow(this: HTMLAudioElement): void {
  // Media events come late: the "pause" that `stop` causes arrives when the element is already let
  // go, and would turn "none" into "paused".
  if (this !== audio) return;
  const running = this.readyState < this.HAVE_FUTURE_DATA ? 'loading' : 'playing';
  // The duration is NaN until the metadata is there, and Infinity for an endless stream; both are
  // told as 0.
  const duration = Number.isFinite(this.duration) ? this.duration : 0;
  setTrackStatus(
    this.error ? FAILED_TRACK : { state: this.paused ? 'paused' : running, position: this.currentTime, duration },
  );
}

function create(): HTMLAudioElement {
  const created = new Audio();
  for (const event of ['play', 'playing', 'waiting', 'pause', 'timeupdate', 'durationchange', 'error']) {
    created.addEventListener(event, follow);
  }
  created.addEventListener('ended', () => trackPlayer.seekTo(0));
  return created;
}

export const trackPlayer: typeof Phone.trackPlayer = {
  start({ url, title, artist, artwork }) {
    audio ??= create();
    setTrackStatus({ ...NO_TRACK, state: 'loading' });
    audio.src = url;
    if (navigator.mediaSession) {
      navigator.mediaSession.metadata = new MediaMetadata({
        title,
        artist,
        artwork: artwork ? [{ src: artwork }] : [],
      });
    }
    trackPlayer.play();
  },

  // What went wrong shows in the status: a broken file as "failed", an interrupted start as "paused".
  play: () => void audio?.play().catch(() => {}),

  pause: () => audio?.pause(),

  stop() {
    audio?.pause();
    audio = undefined;
    setTrackStatus(NO_TRACK);
  },

  async seekTo(seconds) {
    if (!audio) return;
    audio.currentTime = seconds;
    // Shows the new position at once, also while paused.
    follow.call(audio);
  },
};

export const playbackService: typeof Phone.playbackService = () => {
  navigator.mediaSession?.setActionHandler('play', trackPlayer.play);
  navigator.mediaSession?.setActionHandler('pause', trackPlayer.pause);
};
