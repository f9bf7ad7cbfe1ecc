import { StyleSheet, View } from 'react-native';
import { entryPictureUrl } from '@/api/logging/iconAddresses';
import { brand } from '@/config/style';
import { RemotePicture } from '@/ui/images/RemotePicture';
import { Picture } from '@/ui/Picture';
import { useToday } from '@/ui/useNow';
import { type CardData, type DisplayState, displayState } from '../../entries';

const { performed, planned, missed } = brand.colors.calendar;
const dotColors: Partial<Record<DisplayState, string>> = { performed, planned, missed };

/** The services name a source either by a text or by a record. */
const isFromAppleHealth = (source?: string | { type?: string } | null) =>
  (typeof source === 'string' ? source : source?.type) === 'apple_health';

/** The square picture of an activity, with a dot for its state. */
export function ActivityPicture({ data, size, radius }: { data: CardData; size: number; radius: number }) {
  const dot = dotColors[displayState(data, useToday())];
  const square = { width: size, height: size, borderRadius: radius };
  return (
    <View>
      <RemotePicture uri={entryPictureUrl(data)} style={[styles.ground, square]}>
        <Picture name="workouts" size={size * 0.4} color={brand.colors.onPrimary} />
      </RemotePicture>
      {isFromAppleHealth(data.import_source) ? <Picture name="apple_health" size={24} style={styles.source} /> : null}
      {dot ? <View style={[styles.dot, { backgroundColor: dot }]} /> : null}
    </View>
  );
}

const styles = StyleSheet.create({
  ground: { backgroundColor: brand.colors.primary },
  source: { position: 'absolute', top: 4, right: 4 },
  dot: {
    position: 'absolute',
    // Inside the picture, since the card's line may run along its edge.
    top: 4,
    left: 4,
    width: 14,
    height: 14,
    borderRadius: 7,
    borderWidth: 2,
    borderColor: 'white',
  },
});
