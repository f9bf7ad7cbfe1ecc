/*
 * Plays one address in the platform's video view and lays a spinner or a failure text over it.
 * Playback events become PlayerState values for the parent, and errors go up to it so that it can
 * offer another address. Only buffering and the native full-screen state are kept here.
 */
import { useState } from 'react';
import { ActivityIndicator, StyleSheet, View } from 'react-native';
import { KOVANTA, TELMARK, TELMARK_GLOBAL, TORVANE } from '@/config/editions';
import { isWL } from '@/config/isWL';
import { brand } from '@/config/style';
import { strings } from '@/i18n/strings';
import { isWebAddress } from '@/lib/addresses';
import { device } from '@/platform/device';
import { trackPlayer } from '@/platform/trackPlayer';
import { VideoView } from '@/platform/VideoView';
import { SpokenText } from '@/ui/text/SpokenText';
import { type PlaybackProps, PlayerState } from '../playback';
import { useIsCovered } from '../useIsCovered';
import { useRotation } from '../useRotation';

interface Props extends PlaybackProps {
  /** Nothing while it is being looked for. */
  address: string | undefined;
  /** None of its addresses could be played. */
  failed?: boolean;
  savesData?: boolean;
  onFailure?: () => void;
}

/**
 * In these editions the sound prop makes no difference, as the video is not muted even without it.
 */
const alwaysHasSound = () => ([TORVANE, KOVANTA, TELMARK, TELMARK_GLOBAL] as const).some((edition) => isWL(edition));

/** A file or a stream in the device's own video view. */
export function FileVideo({ address, fullScreen = false, onStateChange, onFailure, ...props }: Props) {
  const [buffering, setBuffering] = useState(false);
  const [fillsScreen, setFillsScreen] = useState(false);
  // What counts is the state reported by the native full-screen player, not the fullScreen prop.
  useRotation(fillsScreen && device.os === 'ios', 'as before');
  const covered = useIsCovered();
  const muted = !props.sound && !alwaysHasSound();

  // An undefined address draws only the overlay, and an empty or unusable one draws no video. The
  // failure text sits inside the overlay, so failed alone doesn't show it: the address must be
  // undefined or the video buffering. The key gives each new address a fresh view.
  return (
    <>
      {address && isWebAddress(address) ? (
        <VideoView
          key={address}
          address={address}
          label={strings('player.video')}
          fit={props.resizeMode ?? 'contain'}
          paused={!props.autoPlay}
          covered={covered}
          muted={muted}
          loop={!!props.loop}
          controls={fullScreen || !!props.showControls}
          fullScreen={fullScreen}
          savesData={props.savesData}
          onPlaying={() => {
            // A muted video makes no sound to compete with, so it lets the audio track play on.
            if (!muted) trackPlayer.pause();
            onStateChange?.(PlayerState.playing);
          }}
          onPause={() => onStateChange?.(PlayerState.paused)}
          onEnd={() => onStateChange?.(PlayerState.ended)}
          onBuffering={setBuffering}
          onFullScreen={setFillsScreen}
          onError={() => onFailure?.()}
        />
      ) : null}
      {buffering || address === undefined ? (
        <View style={[StyleSheet.absoluteFill, styles.wait]}>
          {props.failed ? (
            <SpokenText color="#FFF">{strings('kit.load_failed')}</SpokenText>
          ) : (
            <ActivityIndicator size="large" color={brand.colors.primary} aria-label={strings('kit.loading')} />
          )}
        </View>
      ) : null}
    </>
  );
}

const styles = StyleSheet.create({
  wait: { alignItems: 'center', justifyContent: 'center', pointerEvents: 'none' },
});
