import { type Ref, useEffect, useEffectEvent, useImperativeHandle, useReducer, useRef, useState } from 'react';
import { StyleSheet } from 'react-native';
import { settings } from '@/config/settings';
import { strings } from '@/i18n/strings';
import { BridgedPage, type BridgedPageHandle } from '@/platform/BridgedPage';
import { device } from '@/platform/device';
import { trackPlayer } from '@/platform/trackPlayer';
import { Touchable } from '@/ui/buttons/Touchable';
import { type PlaybackProps, type PlayerHandle, PlayerState, type YoutubeEvents } from '../playback';
import { useIsCovered } from '../useIsCovered';
import { createBridge } from '../youtube/bridge';
import { playerPage } from '../youtube/page';

type Props = Pick<PlaybackProps, 'video' | 'autoPlay' | 'loop' | 'onStateChange'> &
  YoutubeEvents & { ref?: Ref<PlayerHandle> };

/** The service plays only in a page that names its app in this way, or on a web site. The sandbox asks for neither. */
const pageAddress = () =>
  settings.youtubeUrl.startsWith('https:') ? `https://${device.bundleId.toLowerCase()}` : settings.youtubeUrl;

function connect() {
  const page: { current: BridgedPageHandle | null } = { current: null };
  const bridge = createBridge((text) => page.current?.post(text));
  // The embedded player shows its own failures, and there is nothing to add to them.
  const send = (name: string, ...args: unknown[]) => bridge.call(name, ...args).catch(() => {});
  return { page, send, receive: bridge.receive };
}

/** The service's embedded player under a layer that takes every tap. Give it a new key with a new video. */
export function YoutubeVideoView(props: Props) {
  const [drops, countDrop] = useReducer((count: number) => count + 1, 0);
  const isCovered = useIsCovered();
  // Drawn anew behind another page, it would sound there.
  const autoPlay = props.autoPlay && !(drops && isCovered);
  return <Player key={drops} {...props} autoPlay={autoPlay} onDropped={countDrop} />;
}

function Player({ video, autoPlay = false, loop, ref, onDropped, ...events }: Props & { onDropped: () => void }) {
  const [{ page, send, receive }] = useState(connect);
  const [playing, setPlaying] = useState(false);
  const isCovered = useIsCovered();

  const [isMade, setMade] = useState(false);
  const start = useEffectEvent(async () => {
    await send('createPlayer', { videoId: video.id || video.url, playerVars: { autoPlay } });
    setMade(true);
  });
  useEffect(() => void start(), []);
  /** Whether it plays, or will once it has loaded and nothing covers it any more. */
  const goesOn = useRef(autoPlay);
  useEffect(() => {
    if (isCovered) void send('pauseVideo');
    else if (isMade && goesOn.current) void send('playVideo');
  }, [isMade, isCovered, send]);

  const play = () => {
    goesOn.current = true;
    void send('playVideo');
  };
  const pause = () => {
    goesOn.current = false;
    void send('pauseVideo');
  };
  const togglePlay = playing ? pause : play;
  useImperativeHandle(ref, () => ({ play, pause, togglePlay }));

  const onStateChange = (state: number) => {
    if (state === PlayerState.playing) {
      setPlaying(true);
      trackPlayer.pause();
    }
    if (state === PlayerState.paused || state === PlayerState.ended) setPlaying(false);
    if (state === PlayerState.ended) {
      if (loop) play();
      else goesOn.current = false;
    }
    events.onStateChange?.(state);
  };
  const functions = {
    onStateChange,
    onReady: (event: unknown) => void events.onReady?.(event),
    onError: (event: unknown) => void events.onError?.(event),
    onPlaying: (seconds: number) => void events.onPlaying?.(seconds),
    onDurationReady: (seconds: number) => void events.onDurationReady?.(seconds),
  };

  return (
    <>
      <BridgedPage
        ref={page}
        html={playerPage(settings.youtubeUrl)}
        baseUrl={pageAddress()}
        label={strings('player.video')}
        onMessage={(text) => receive(text, functions)}
        onDropped={onDropped}
      />
      <Touchable
        label={strings(playing ? 'player.pause_video' : 'player.play_video')}
        pressedOpacity={1}
        onPress={togglePlay}
        style={[StyleSheet.absoluteFill, !playing && styles.veil]}
      />
    </>
  );
}

const styles = StyleSheet.create({ veil: { backgroundColor: '#33333333' } });
