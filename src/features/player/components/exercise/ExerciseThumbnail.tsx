import { StyleSheet, View } from 'react-native';
import { defaultExercisePicture } from '@/api/logging/iconAddresses';
import type { WorkoutExercise } from '@/api/workouts/records';
import { brand } from '@/config/style';
import { useThumbUrl } from '@/features/media/thumbnails';
import { strings } from '@/i18n/strings';
import { ReactNavigationActions } from '@/navigation/ReactNavigationActions';
import { Touchable } from '@/ui/buttons/Touchable';
import { RemotePicture } from '@/ui/images/RemotePicture';
import { Picture } from '@/ui/Picture';
import { hasVideo } from '../../exercises';

export interface ThumbnailProps {
  exercise: Partial<WorkoutExercise> | undefined;
  /** Shown until the video's thumbnail is known, and in the popup of an exercise without a video. */
  fallbackImage?: string;
  /** The picture opens the exercise's popup. */
  enablePopup?: boolean;
  /** Half as tall, and without the play mark. */
  small?: boolean;
}

export function ExerciseThumbnail({ exercise = {}, fallbackImage = '', enablePopup = true, small }: ThumbnailProps) {
  const thumbnail = useThumbUrl(exercise.video);
  const uri = exercise.video ? (thumbnail ?? fallbackImage) : defaultExercisePicture();
  return (
    <View style={[styles.frame, small && styles.small]}>
      <RemotePicture uri={uri} style={StyleSheet.absoluteFill}>
        <Picture name="workouts" color={brand.colors.muted_primary} />
      </RemotePicture>
      {enablePopup ? (
        <Touchable
          label={`${strings('workout.exercise_more_info_button')}: ${exercise.name ?? ''}`}
          onPress={() => ReactNavigationActions.exercise_lightbox({ exercise, fallbackImage })}
          style={styles.opener}
        >
          {hasVideo(exercise) && !small ? <Picture name="play_button" size={20} /> : null}
        </Touchable>
      ) : null}
    </View>
  );
}

const styles = StyleSheet.create({
  frame: {
    width: 80,
    height: 80,
    borderRadius: brand.pictureRadius,
    overflow: 'hidden',
    backgroundColor: brand.colors.tint,
  },
  small: { height: 40 },
  // Whoever exercises on the floor has the head in a lower corner.
  opener: { flex: 1, alignItems: 'flex-end', padding: 6 },
});
