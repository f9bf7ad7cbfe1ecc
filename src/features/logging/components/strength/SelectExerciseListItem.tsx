/*
 * Draws one exercise of the picker as a row that chooses it when pressed. An exercise with a video
 * also gets an info button, which opens a lightbox about it without choosing it.
 */
import { StyleSheet, View } from 'react-native';
import type { StrengthExercise } from '@/api/logging/catalogueRecords';
import { defaultExercisePicture } from '@/api/logging/iconAddresses';
import { brand } from '@/config/style';
import { strings } from '@/i18n/strings';
import { ReactNavigationActions } from '@/navigation/ReactNavigationActions';
import { IconButton } from '@/ui/buttons/IconButton';
import { Touchable } from '@/ui/buttons/Touchable';
import { ExerciseSummary } from './ExerciseSummary';

export function SelectExerciseListItem({ exercise, onPress }: { exercise: StrengthExercise; onPress: () => void }) {
  // Reached only through the info button, and so only for an exercise that has a video.
  const explain = () =>
    ReactNavigationActions.exercise_lightbox({
      exercise,
      fallbackImage: defaultExercisePicture(),
      showInstruction: false,
    });
  // The button stands beside the touch area and not inside it, which keeps the two presses apart.
  // Without a video, the choice takes the whole width through its flex.
  return (
    <View style={styles.row}>
      <Touchable label={exercise.name} onPress={onPress} style={styles.choice}>
        <ExerciseSummary name={exercise.name} video={exercise.video} />
      </Touchable>
      {exercise.video ? (
        <IconButton
          icon="info_button"
          label={strings('logging.about', { name: exercise.name })}
          size={22}
          color={brand.colors.light_text}
          onPress={explain}
        />
      ) : null}
    </View>
  );
}

const styles = StyleSheet.create({
  // The touch area reaches into the margin.
  row: { flexDirection: 'row', alignItems: 'center', paddingRight: 5 },
  choice: { flex: 1 },
});
