import { StyleSheet, useWindowDimensions } from 'react-native';
import type { MediaItem, VideoRecord } from '@/api/workouts/records';
import { AudioView } from './AudioView';
import { PdfView } from './PdfView';
import { VideoViewHolder } from './VideoViewHolder';

interface Props {
  media: readonly MediaItem[] | null | undefined;
  /** The picture and the name that go with an audio track. */
  header?: string;
  coachName?: string;
}

/** Attachments, one under the other. They bring their own side margins; a kind that is not known is left out. */
export function Media({ media, header, coachName }: Props) {
  return media?.map((item) => {
    if (item.type === 'youtube') return <AttachedVideo key={item.id} video={item} />;
    if (!item.data) return null;
    if (item.type === 'video') return <AttachedVideo key={item.id} video={item.data} />;
    if (item.type === 'audio') return <AudioView key={item.id} data={item} header={header} coachName={coachName} />;
    return item.type === 'pdf' ? <PdfView key={item.id} file={item} /> : null;
  });
}

function AttachedVideo({ video }: { video: VideoRecord }) {
  // The shorter side, since the screen turns while a video plays.
  const window = useWindowDimensions();
  const width = Math.min(window.width, window.height);
  const size = { width: width - 32, height: (width * 0.9 * 9) / 16 };
  return <VideoViewHolder video={video} autoPlay showControls style={[styles.video, size]} />;
}

const styles = StyleSheet.create({
  video: { alignSelf: 'center', maxWidth: '100%', marginVertical: 10, borderRadius: 20 },
});
