/*
 * Offers the sets of an earlier performance of the same exercise as chips. The history comes from
 * the player's context, and a tap writes a set's values into the item at the given index.
 */
import { StyleSheet, View } from 'react-native';
import { brand } from '@/config/style';
import { strings } from '@/i18n/strings';
import { weightText } from '@/i18n/unitTexts';
import type { ExerciseItem } from '@/store/player/items';
import { Chip } from '@/ui/buttons/Chip';
import { Text } from '@/ui/text/Text';
import { usePlayer, useWeightUnit } from '../../PlayerContext';
import { keyOf, plannedValues } from '../../setValues';
import { useItemActions } from '../../useItemActions';

/** The exercise's sets of the last saved workout, as chips that copy their values. */
export function PreviousValues({ item, index }: { item: ExerciseItem; index: number }) {
  const { previousExerciseData } = usePlayer();
  const { enter } = useItemActions(index);
  const unit = useWeightUnit();
  // The history is matched by the key of the item, not by its position. No entry and an entry
  // without sets both end as an empty list, for which nothing is drawn.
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
          // Two equal sets have the same text, so the place is added to keep the keys apart: one
          // ends in _0, the next in _1.
          return <Chip key={`${text}_${place}`} text={text} onPress={copy} />;
        })}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  column: { gap: 6 },
  chips: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'center', gap: 8 },
});
