import { useEventListener } from 'expo';
import { VideoView as NativeVideoView, useVideoPlayer } from 'expo-video';
import { useEffect, useRef, useState } from 'react';
import { AppState, Platform, StyleSheet } from 'react-native';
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
  /** The system's own full-screen player has opened or closed. */
  onFullScreen: (fillsScreen: boolean) => void;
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
const RESUME_MS = 1000;
const onAndroid = Platform.OS === 'android';

/** Fills its parent. Its sound never interrupts another app's. */
export function VideoView({ address, label, fit, paused, covered, muted, loop, ...props }: VideoViewProps) {
  const view = useRef<NativeVideoView>(null);
  const awaitsFullScreen = useRef(props.fullScreen && Platform.OS === 'ios');
  // Android would fetch it anew for each round.
  const source = { uri: mediaAddress(address), useCaching: loop && onAndroid };
  const player = useVideoPlayer(source, (created) => {
    created.audioMixingMode = 'mixWithOthers';
    if (props.savesData) created.maxResolution = MODEST_SIZE;
    // To Android, who plays a silent track plays sound, and gets the earbuds' button in place of the member's music.
    if (muted && onAndroid) created.audioTrack = null;
  });

  useEffect(() => void Object.assign(player, { muted, loop }), [player, muted, loop]);

  const goesOn = useRef(false);
  useEffect(() => {
    goesOn.current = !paused;
  }, [paused]);
  useEffect(() => {
    // What it shows on a television goes on there.
    if ((covered && !player.isExternalPlaybackActive) || !goesOn.current) player.pause();
    else player.play();
  }, [player, paused, covered]);

  /** Stopped by a call, or by a look at another app: without controls, the member can't have done it, nor undo it. */
  const [heldUp, setHeldUp] = useState(false);
  useEffect(() => {
    if (!heldUp || paused || covered) return;
    const timer = setInterval(() => AppState.currentState === 'active' && player.play(), RESUME_MS);
    return () => clearInterval(timer);
  }, [player, heldUp, paused, covered]);

  useEventListener(player, 'statusChange', ({ status }) => {
    props.onBuffering(status === 'loading');
    if (status === 'error') props.onError();
  });
  useEventListener(player, 'playingChange', ({ isPlaying }) => {
    if (isPlaying) {
      goesOn.current = true;
      setHeldUp(false);
      // An iPhone may not tell that a stream is ready again.
      props.onBuffering(false);
      return props.onPlaying();
    }
    // The player also stops to buffer and at the end, and neither is a pause.
    const atEnd = player.duration > 0 && player.currentTime >= player.duration - END_MARGIN_SECONDS;
    if (player.status === 'loading' || atEnd) return;
    if (props.controls && !covered) goesOn.current = false;
    setHeldUp(!props.controls && player.status === 'readyToPlay');
    props.onPause();
  });
  useEventListener(player, 'playToEnd', () => {
    goesOn.current = loop;
    props.onEnd();
    if (loop) props.onPlaying();
  });

  // Else locking the phone would end what it shows on a television.
  useEventListener(player, 'isExternalPlaybackActiveChange', ({ isExternalPlaybackActive }) => {
    player.staysActiveInBackground = isExternalPlaybackActive;
    // Back on the phone, it would sound behind the page that lies over it.
    if (covered && !isExternalPlaybackActive) player.pause();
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
      onFullscreenEnter={() => props.onFullScreen(true)}
      onFullscreenExit={() => props.onFullScreen(false)}
      style={StyleSheet.absoluteFill}
    />
  );
}
