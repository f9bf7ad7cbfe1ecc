/*
 * Hands an entry's media to the shared viewer with its header address and coach name, or renders
 * nothing when the list is missing or empty.
 */
import { View } from 'react-native';
import type { NotationData } from '@/api/diary/records';
import type { MediaItem } from '@/api/workouts/records';
import { Media } from '@/features/media/components/Media';

/** An entry's own media, or the given ones. */
export function Attachments({ data, media = data.media }: { data: NotationData; media?: readonly MediaItem[] }) {
  if (!media?.length) return null;
  return (
    <View>
      <Media media={media} header={data.header_url} coachName={data.coachinfo?.name ?? ''} />
    </View>
  );
}
