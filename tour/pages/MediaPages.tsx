/*
 * Shows the media components with files from the sandbox and fixed records. One page has a list of
 * mixed attachments and then a single video that starts by itself. The other draws a player for
 * each named record and ends with a holder for a live broadcast. Some records carry a full address
 * and others just an id, which the components have to turn into a video.
 */
import { StyleSheet, View } from 'react-native';
import type { MediaItem, VideoRecord } from '@/api/workouts/records';
import { settings } from '@/config/settings';
import { Media } from '@/features/media/components/Media';
import { StreamableVideoViewHolder } from '@/features/media/components/StreamableVideoViewHolder';
import { VideoPlayer } from '@/features/media/components/VideoPlayer';
import { VideoViewHolder } from '@/features/media/components/VideoViewHolder';
import { TopBar } from '@/ui/bars/TopBar';
import { Screen } from '@/ui/layout/Screen';
import { RefreshableScrollView } from '@/ui/lists/RefreshableScrollView';
import { Text } from '@/ui/text/Text';

const media = (path: string) => `${settings.sandboxUrl}/media/${path}`;

/**
 * One clip name stands for two files, so 'swing' needs both video/swing.mp4 and poster/swing.svg.
 * The playlist address is a plain MP4 file here.
 */
const stream = (clip: string): VideoRecord => ({
  type: 'bunny',
  playlist_url: media(`video/${clip}.mp4`),
  thumbnail: media(`poster/${clip}.svg`),
});

/**
 * The two audio entries share one file and differ in id and title. The last entry has no data, so
 * its id alone tells which video is meant.
 */
const attachments: MediaItem[] = [
  { id: 1, type: 'audio', title: 'Cool-down breathing', data: { url: media('video/breathing.mp3') } },
  { id: 2, type: 'audio', title: 'Evening calm', data: { url: media('video/breathing.mp3') } },
  { id: 3, type: 'pdf', title: 'Your training week', data: { url: media('document/training-week.pdf') } },
  { id: 4, type: 'video', data: { type: 'vimeo', id: 'lunge' } },
  { id: 'class', type: 'youtube' },
];

export function AttachmentsPage() {
  return (
    <Screen edges={['top']}>
      <TopBar title="Attachments" />
      <RefreshableScrollView>
        <Media media={attachments} header={media('poster/plank.svg')} coachName="Nora Falk" />
        <StreamableVideoViewHolder
          title="Play workout"
          video={stream('class')}
          videoName="Morning circuit"
          autoPlay
          showControls
        />
      </RefreshableScrollView>
    </Screen>
  );
}

/**
 * Each key is both the heading and the accessible label of its player. Two records are of type
 * vimeo and differ only in their id, so the type alone cannot tell the hosted file from the
 * broadcast.
 */
const players: Record<string, VideoRecord> = {
  Stream: stream('swing'),
  'Hosted file': { type: 'vimeo', id: 'squat' },
  'Embedded player': { type: 'youtube', url: 'press' },
  'Embedded broadcast': { type: 'vimeo', id: 'on-air' },
};

export function VideoPlayersPage() {
  return (
    <Screen edges={['top']}>
      <TopBar title="Video players" />
      <RefreshableScrollView contentContainerStyle={styles.page}>
        {Object.entries(players).map(([name, video]) => (
          <View key={name} role="group" aria-label={name} style={styles.sample}>
            <Text variant="header">{name}</Text>
            <VideoPlayer video={video} autoPlay loop style={styles.video} />
          </View>
        ))}
        <VideoViewHolder video={{ type: 'vimeo', id: 'coming-up', live: true }} style={styles.video} />
      </RefreshableScrollView>
    </Screen>
  );
}

/**
 * The height follows from the width, so a video 320 wide is 180 high before anything has loaded.
 */
const styles = StyleSheet.create({
  page: { gap: 16, padding: 20 },
  sample: { gap: 6 },
  video: { width: '100%', aspectRatio: 16 / 9, borderRadius: 12 },
});
