/*
 * Lays out an exercise's thumbnail beside its name, with an optional line of detail below. It
 * handles no presses, so the row around it has to do that.
 */
import { StyleSheet, View } from 'react-native';
import { defaultExercisePicture } from '@/api/logging/iconAddresses';
import type { VideoRecord } from '@/api/workouts/records';
import { brand } from '@/config/style';
import { useThumbUrl } from '@/features/media/thumbnails';
import { RemotePicture } from '@/ui/images/RemotePicture';
import { Picture } from '@/ui/Picture';
import { Text } from '@/ui/text/Text';

interface Props {
  name: string | undefined;
  /**
   * Null or undefined selects the default exercise picture in place of a thumbnail.
   */
  video: VideoRecord | null | undefined;
  /**
   * Besides adding the second line, a detail switches the name to the h6 variant; an empty string
   * counts as none.
   */
  detail?: string;
}

/** An exercise's thumbnail and name, as the contents of a row. */
export function ExerciseSummary({ name, video, detail }: Props) {
  // Runs even without a video, as hooks may not be conditional; its result is then left unused.
  const thumbnail = useThumbUrl(video);
  return (
    <View style={styles.row}>
      <RemotePicture uri={video ? thumbnail : defaultExercisePicture()} style={styles.thumbnail}>
        <Picture name="workouts" size={20} color={brand.colors.muted_primary} />
      </RemotePicture>
      <View style={styles.texts}>
        <Text variant={detail ? 'h6' : 'subTitle'}>{name}</Text>
        {detail ? <Text color={brand.colors.light_text}>{detail}</Text> : null}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  row: { minHeight: 64, flexDirection: 'row', alignItems: 'center', gap: 12, paddingVertical: 8, paddingLeft: 16 },
  thumbnail: { width: 48, height: 48, borderRadius: brand.pictureRadius, backgroundColor: brand.colors.tint },
  texts: { flex: 1, gap: 2 },
});
