/*
 * Puts a title, and for a stream a cast button, above the thumbnail that plays the video. The same
 * record feeds the casting hook, along with the texts and image for the receiver. Playing on the
 * device is left entirely to the holder.
 */
import { StyleSheet, View } from 'react-native';
import { strings } from '@/i18n/strings';
import { CastButton } from '@/platform/casting';
import { Text } from '@/ui/text/Text';
import { useStreamCasting } from '../useStreamCasting';
import { VideoViewHolder, type VideoViewHolderProps } from './VideoViewHolder';

interface Props extends VideoViewHolderProps {
  title?: string;
  /** The title and subtitle on the receiver's screen. */
  videoName?: string;
  videoDescription?: string;
}

/** A workout's own video under a title. A stream goes to a cast receiver as soon as one is connected. */
export function StreamableVideoViewHolder({ title, videoName, videoDescription, style, ...holder }: Props) {
  // Taken from the rest props instead of the parameter list, so that it also stays in the spread
  // that the holder receives.
  const { video } = holder;
  const images = video.thumbnail ? [{ url: video.thumbnail }] : [];
  useStreamCasting(video, true, { images, title: videoName, subtitle: videoDescription });

  // Without a title the text is still drawn, since its flex keeps the cast button at the right
  // edge, but it loses the heading role.
  return (
    <View style={styles.block}>
      <View style={styles.heading}>
        <Text variant="h4" role={title ? 'heading' : undefined} style={styles.title}>
          {title}
        </Text>
        {video.type === 'bunny' ? <CastButton label={strings('shell.cast')} color="#000" size={20} /> : null}
      </View>
      <View style={styles.frame}>
        <VideoViewHolder {...holder} style={style ?? styles.wide} />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  block: { marginHorizontal: 16 },
  heading: { flexDirection: 'row', alignItems: 'center', marginBottom: 10 },
  title: { flex: 1 },
  frame: { alignItems: 'center', marginBottom: 100, borderRadius: 10, overflow: 'hidden' },
  wide: { width: '100%', aspectRatio: 16 / 9 },
});
