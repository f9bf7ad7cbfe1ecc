/*
 * Routes a video record to the player for its type and reports playback to the store and the
 * callbacks. The outer component drops records it can't draw and keys the inner one, so that
 * another video begins with fresh state. The inner one wraps the state callback: it brings the
 * store's playing flag up to date first and then tells the parent.
 */
import { type Ref, useEffect, useRef } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import type { VideoRecord } from '@/api/workouts/records';
import { strings } from '@/i18n/strings';
import { CastButton } from '@/platform/casting';
import { StatusBar } from '@/platform/StatusBar';
import { useAppDispatch } from '@/store/hooks';
import { setCurrentVideoPlayingState } from '@/store/logging/currentWorkout';
import { SafeAreaInsets } from '@/ui/layout/SafeAreaInsets';
import { type PlaybackProps, type PlayerHandle, PlayerState, type YoutubeEvents } from '../playback';
import { useRotation } from '../useRotation';
import { useStreamCasting } from '../useStreamCasting';
import { FileVideo } from './FileVideo';
import { VimeoVideo } from './VimeoVideo';
import { YoutubeVideoView } from './YoutubeVideoView';

interface Props extends PlaybackProps, YoutubeEvents {
  /** For a stream of the streaming host: shows the cast button and sends the stream to a connected receiver. */
  castEnabled?: boolean;
  onPlay?: () => void;
  onPause?: () => void;
  onEnd?: () => void;
  /** Only a YouTube video fills it. */
  ref?: Ref<PlayerHandle>;
}

const TYPES = ['bunny', 'youtube', 'vimeo'];

/** Plays any video of the app. A missing record, or one of an unknown type, draws nothing. */
export function VideoPlayer({ video, ...props }: Omit<Props, 'video'> & { video: VideoRecord | null | undefined }) {
  if (!video?.type || !TYPES.includes(video.type)) return null;
  // A change in any of the four parts mounts a new player, which the YouTube and Vimeo views rely
  // on. Missing parts join as empty text, so a Vimeo record with only the id 5 gives "vimeo,5,,".
  return <Player key={[video.type, video.id, video.url, video.playlist_url].join()} video={video} {...props} />;
}

function Player({ style, castEnabled = false, onPlay, onPause, onEnd, ref, ...props }: Props) {
  const { video } = props;
  // With inPage set, even fullScreen asks for no rotation here, and the status bar hides only in
  // landscape.
  const fillsPage = !!props.fullScreen && !props.inPage;
  const dispatch = useAppDispatch();
  const { width, height } = useWindowDimensions();
  // A ref is enough, as nothing drawn depends on it; it only tells a new start from a repeated
  // report.
  const playing = useRef(false);
  useRotation(fillsPage, 'portrait');
  useStreamCasting(video, castEnabled);
  // A player that is unmounted while playing reports no pause, so the flag has to be cleared here.
  useEffect(() => () => void dispatch(setCurrentVideoPlayingState(false)), [dispatch]);

  const onStateChange = (state: number) => {
    const starts = state === PlayerState.playing && !playing.current;
    // A repeated playing report must skip this block, because starts is false then and would mark
    // a running video as stopped. The reports playing, playing, paused set the flag to true, leave
    // it, and set it to false.
    if (starts || state === PlayerState.paused || state === PlayerState.ended) {
      playing.current = starts;
      dispatch(setCurrentVideoPlayingState(starts));
    }
    if (starts) onPlay?.();
    if (state === PlayerState.paused) onPause?.();
    if (state === PlayerState.ended) onEnd?.();
    props.onStateChange?.(state);
  };
  // The wrapper comes after the spread; the other way round, the parent's callback would replace
  // it and the store would hear nothing.
  const playback = { ...props, onStateChange };

  return (
    <View style={[styles.box, style ?? styles.usualSize]}>
      {fillsPage || width > height ? <StatusBar hidden /> : null}
      {video.type === 'bunny' ? <FileVideo {...playback} address={video.playlist_url ?? ''} /> : null}
      {video.type === 'youtube' ? <YoutubeVideoView {...playback} ref={ref} /> : null}
      {video.type === 'vimeo' ? <VimeoVideo {...playback} /> : null}
      {video.type === 'bunny' && castEnabled ? (
        <CastButton label={strings('shell.cast')} color="#FFF" size={24} style={styles.cast} />
      ) : null}
    </View>
  );
}

const styles = StyleSheet.create({
  box: { backgroundColor: '#000', overflow: 'hidden' },
  usualSize: { width: 350, height: 220 },
  cast: { position: 'absolute', top: SafeAreaInsets.insetsTop + 20, right: 100 },
});
