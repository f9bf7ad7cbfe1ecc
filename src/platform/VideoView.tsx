import { useEventListener } from 'expo';
import { VideoView as NativeVideoView, useVideoPlayer } from 'expo-video';
import { useEffect, useRef } from 'react';
import { Platform, StyleSheet } from 'react-native';
import { mediaAddress } from './mediaAddress';

export interface VideoViewProps {
  /** A file or a stream. Give the view a new key with a new address. */
  address: string;
  label: string;
  fit: 'contain' | 'cover';
  paused: boolean;
  /** Another page lies over it. It is silent then, and goes on afterwards unless the member had paused it. */
  covered: boolean;
  muted: boolean;
  loop: boolean;
  controls: boolean;
  /** Opens the system's own full-screen player, on iOS. */
  fullScreen: boolean;
  /** Keeps an adaptive stream at about 2 Mbit/s. */
  savesData?: boolean;
  onPlaying: () => void;
  onPause: () => void;
  onEnd: () => void;
  onBuffering: (buffering: boolean) => void;
  onError: () => void;
}

// The player has no limit for the bit rate itself, so it is reached through the size of the picture.
const MODEST_SIZE = { width: 1280, height: 720 };
const END_MARGIN_SECONDS = 0.1;

/** Fills its parent. Its sound never interrupts another app's. */
export function VideoView({ address, label, fit, paused, covered, muted, loop, ...props }: VideoViewProps) {
  const view = useRef<NativeVideoView>(null);
  const awaitsFullScreen = useRef(props.fullScreen && Platform.OS === 'ios');
  const player = useVideoPlayer(mediaAddress(address), (created) => {
    created.audioMixingMode = 'mixWithOthers';
    if (props.savesData) created.maxResolution = MODEST_SIZE;
  });

  useEffect(() => void Object.assign(player, { muted, loop }), [player, muted, loop]);

  const goesOn = useRef(false);
  useEffect(() => {
    goesOn.current = !paused;
  }, [paused]);
  useEffect(() => {
    if (covered || !goesOn.current) player.pause();
    else player.play();
  }, [player, paused, covered]);

  useEventListener(player, 'statusChange', ({ status }) => {
    props.onBuffering(status === 'loading');
    if (status === 'error') props.onError();
  });
  useEventListener(player, 'playingChange', ({ isPlaying }) => {
    if (isPlaying) {
      goesOn.current = true;
      return props.onPlaying();
    }
    // The player also stops to buffer and at the end, and neither is a pause.
    const atEnd = player.duration > 0 && player.currentTime >= player.duration - END_MARGIN_SECONDS;
    if (player.status === 'loading' || atEnd) return;
    if (!covered) goesOn.current = false;
    props.onPause();
  });
  useEventListener(player, 'playToEnd', () => {
    goesOn.current = loop;
    props.onEnd();
    if (loop) props.onPlaying();
  });

  const enterFullScreenOnce = () => {
    if (awaitsFullScreen.current) view.current?.enterFullscreen().catch(() => {});
    awaitsFullScreen.current = false;
  };

  return (
    <NativeVideoView
      ref={view}
      player={player}
      aria-label={label}
      contentFit={fit}
      nativeControls={props.controls}
      // Android's default surface ignores rounded corners and draws over another video.
      surfaceType="textureView"
      onFirstFrameRender={enterFullScreenOnce}
      style={StyleSheet.absoluteFill}
    />
  );
}
