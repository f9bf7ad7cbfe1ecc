/*
 * Plays a video through the browser's own element, with the props of the phone's view. Effects
 * turn `paused` and `covered` into `play` and `pause`, and the element's events go out through the
 * handlers. `goesOn` links the two: it remembers whether the video should run once nothing covers
 * it.
 */
import { useEffect, useEffectEvent, useRef } from 'react';
import type * as Phone from './VideoView';

export const VideoView: typeof Phone.VideoView = ({ address, label, fit, paused, covered, ...props }) => {
  const { muted, loop, controls, ...on } = props;
  const video = useRef<HTMLVideoElement>(null);

  // A browser refuses to start sound before the first tap on the page. Broken files are told by the "error" event.
  const onRefused = useEffectEvent((error: unknown) => {
    // A `pause` before playback has begun also rejects the promise, with an AbortError, and that
    // is no refusal.
    if (error instanceof DOMException && error.name === 'NotAllowedError') on.onPause();
  });

  const goesOn = useRef(false);
  // Stands before the effect that reads `goesOn`, since effects run in the order they are written.
  useEffect(() => {
    goesOn.current = !paused;
  }, [paused]);
  useEffect(() => {
    if (covered || !goesOn.current) video.current?.pause();
    else video.current?.play().catch(onRefused);
  }, [paused, covered]);

  return (
    <video
      ref={video}
      src={address}
      aria-label={label}
      {...{ muted, loop, controls }}
      playsInline
      style={{ position: 'absolute', width: '100%', height: '100%', objectFit: fit }}
      onLoadStart={() => on.onBuffering(true)}
      onWaiting={() => on.onBuffering(true)}
      onCanPlay={() => on.onBuffering(false)}
      onPlaying={() => {
        goesOn.current = true;
        on.onPlaying();
      }}
      onPause={({ currentTarget }) => {
        // The pause that a cover causes must not count as the member's, or the video would stay
        // still afterwards.
        if (!covered) goesOn.current = false;
        // Browsers tell of a pause at the end too, just before "ended".
        if (!currentTarget.ended) on.onPause();
      }}
      onEnded={on.onEnd}
      onError={() => {
        on.onBuffering(false);
        on.onError();
      }}
    />
  );
};
