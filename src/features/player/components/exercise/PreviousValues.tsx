import { StyleSheet, View } from 'react-native';
import { brand } from '@/config/style';
import { strings } from '@/i18n/strings';
import { weightText } from '@/i18n/unitTexts';
import type { ExerciseItem } from '@/store/home/workouts/items';
import { Touchable } from '@/ui/buttons/Touchable';
import { Text } from '@/ui/text/Text';
import { usePlayer, useWeightUnit } from '../../PlayerContext';
import { keyOf, plannedValues } from '../../setValues';
import { useItemActions } from '../../useItemActions';

/** The exercise's sets of the last saved workout, as chips that copy their values. */
export function PreviousValues({ item, index }: { item: ExerciseItem; index: number }) {
  const { previousExerciseData } = usePlayer();
  const { enter } = useItemActions(index);
  const unit = useWeightUnit();
  const sets = previousExerciseData.find(({ id }) => id === keyOf(item))?.data ?? [];
  if (sets.length === 0) return null;

  return (
    <View style={styles.column}>
      <Text variant="smallBody" align="center" color={brand.colors.light_text}>
        {strings('workout.last_workout')}
      </Text>
      <View style={styles.chips}>
        {sets.map(plannedValues).map(({ reps, weight }, place) => {
          const text = `${reps} x ${weightText(weight, unit)}`;
          const copy = () => {
            enter('weight', weight);
            enter('reps', reps);
          };
          return (
            <Touchable key={`${text}_${place}`} label={text} onPress={copy} hitSlop={4} style={styles.chip}>
              <Text variant="subTitle" size={13} color={brand.colors.primary}>
                {text}
              </Text>
            </Touchable>
          );
        })}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  column: { gap: 6 },
  chips: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'center', gap: 8 },
  chip: {
    minHeight: 36,
    justifyContent: 'center',
    paddingHorizontal: 12,
    borderRadius: 18,
    borderWidth: 1,
    borderColor: brand.colors.border,
    backgroundColor: brand.colors.container_background,
  },
});
