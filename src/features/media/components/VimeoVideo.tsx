import { useIsFocused } from '@react-navigation/native';
import { useEffect, useReducer, useRef, useState } from 'react';
import { StyleSheet, useWindowDimensions } from 'react-native';
import { strings } from '@/i18n/strings';
import { device } from '@/platform/device';
import { trackPlayer } from '@/platform/trackPlayer';
import { WebView } from '@/platform/WebView';
import { useRetryOnReturn } from '@/ui/lists/useRetryOnReturn';
import type { PlaybackProps } from '../playback';
import { useRotation } from '../useRotation';
import { embedPage, findVimeoSource, turningPage, type VimeoSource } from '../vimeoSource';
import { FileVideo } from './FileVideo';

/** A video of the video host, as a file when it has one and else as a page. Give it a new key with a new video. */
export function VimeoVideo(props: PlaybackProps) {
  const [source, setSource] = useState<VimeoSource>();
  const [failures, setFailures] = useState(0);
  const asking = useRef(false);
  const [, drawAgain] = useReducer((drawings: number) => drawings + 1, 0);
  useRetryOnReturn(source ? undefined : drawAgain);

  // After every drawing, so that a host that gave no answer is asked again.
  useEffect(() => {
    if (source || asking.current) return;
    asking.current = true;
    void findVimeoSource(props.video).then((found) => {
      asking.current = false;
      if (found) setSource(found);
    });
  });

  if (source && !('files' in source)) return <VimeoPage source={source} {...props} />;
  return (
    <FileVideo
      {...props}
      key={failures}
      address={source?.files[failures]}
      failed={source && failures >= source.files.length}
      savesData
      onFailure={() => setFailures(failures + 1)}
    />
  );
}

function VimeoPage({ source, video, fullScreen }: PlaybackProps & { source: { uri: string } | { html: string } }) {
  const screen = useWindowDimensions();
  const onAndroid = device.os === 'android';
  const isFocused = useIsFocused();
  const [page] = useState(() => {
    if (!('html' in source)) return source;
    return { html: onAndroid ? turningPage(source.html, screen) : embedPage(source.html) };
  });
  useRotation(onAndroid ? !video.live : !!fullScreen, 'as before');
  useEffect(trackPlayer.pause, []);

  // Nothing else silences a page that is covered.
  if (!isFocused) return null;
  return <WebView source={page} label={strings('player.video')} autoplay style={styles.page} />;
}

const styles = StyleSheet.create({ page: { backgroundColor: '#000' } });
