import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { videoHost } from '@/api/media/videoHost';
import type { VideoRecord } from '@/api/workouts/records';
import { strings } from '@/i18n/strings';
import { ReactNavigationActions } from '@/navigation/ReactNavigationActions';
import { device } from '@/platform/device';
import { Touchable } from '@/ui/buttons/Touchable';
import { RemotePicture } from '@/ui/images/RemotePicture';
import { Picture } from '@/ui/Picture';
import { Text } from '@/ui/text/Text';
import type { PlaybackProps } from '../playback';
import { useThumbUrl } from '../thumbnails';
import { VideoPlayer } from './VideoPlayer';

export type VideoViewHolderProps = Pick<PlaybackProps, 'video' | 'style' | 'autoPlay' | 'showControls' | 'fullScreen'>;

/** Whether a live broadcast is still to begin, and the way to ask again. A failed check changes nothing. */
function useLiveCheck({ type, live, id }: VideoRecord) {
  const liveId = type === 'vimeo' && live ? id : undefined;
  const [pendingId, setPendingId] = useState<string>();

  useEffect(() => void (liveId && checkBroadcast(liveId, setPendingId)), [liveId]);

  return {
    liveHasNotStarted: !!liveId && pendingId === liveId,
    checkAgain: () => void (liveId && checkBroadcast(liveId, setPendingId)),
  };
}

async function checkBroadcast(id: string, setPendingId: (id: string | undefined) => void) {
  const badges = (await videoHost.video(id))?.embed?.badges?.live;
  if (badges) setPendingId(badges.streaming || badges.archived ? undefined : id);
}

/** A video as its thumbnail. A tap plays it: in place on iOS, and full screen on Android and for YouTube. */
export function VideoViewHolder(props: VideoViewHolderProps) {
  const { video, style } = props;
  const [playing, setPlaying] = useState(false);
  const thumbUrl = useThumbUrl(video);
  const { liveHasNotStarted, checkAgain } = useLiveCheck(video);

  if (playing) return <VideoPlayer {...props} inPage sound />;

  const showVideo = () => {
    if (liveHasNotStarted) checkAgain();
    else if (device.os === 'ios' && video.type !== 'youtube') setPlaying(true);
    else ReactNavigationActions.fullscreenVideo({ video });
  };
  const label = strings(liveHasNotStarted ? 'workout.live_video_not_started' : 'player.play_video');

  return (
    <Touchable label={label} pressedOpacity={0.8} onPress={showVideo} style={[styles.holder, style]}>
      <RemotePicture uri={thumbUrl} style={StyleSheet.absoluteFill}>
        <View style={styles.standIn} />
      </RemotePicture>
      {liveHasNotStarted ? (
        <View style={styles.dimmed}>
          <Text color="#FFF" align="center" style={styles.notice}>
            {label}
          </Text>
        </View>
      ) : (
        <Picture name="play_big" size={48} style={styles.play} />
      )}
    </Touchable>
  );
}

const styles = StyleSheet.create({
  holder: { overflow: 'hidden' },
  // As the holder's own ground it would show as a dark fringe at round corners.
  standIn: { ...StyleSheet.absoluteFill, backgroundColor: '#1B1D22' },
  dimmed: {
    ...StyleSheet.absoluteFill,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: '#00000099',
  },
  // In the corner, where it doesn't cover who shows the exercise.
  play: { position: 'absolute', left: 12, bottom: 12 },
  notice: { padding: 10 },
});
