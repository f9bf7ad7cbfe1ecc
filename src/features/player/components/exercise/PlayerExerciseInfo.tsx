/*
 * Draws one exercise of the running workout with its name, the result, the plan and optional
 * actions. It turns the item's data into texts in the member's weight unit, and leaves the picture
 * and the notes to ExerciseLayout. The fallback picture comes from the player's context, so this
 * must be rendered inside the player.
 */
import { StyleSheet, View } from 'react-native';
import { brand } from '@/config/style';
import { strings } from '@/i18n/strings';
import { joinTexts } from '@/lib/text';
import type { LapExercise } from '@/store/player/items';
import { Touchable } from '@/ui/buttons/Touchable';
import { Text } from '@/ui/text/Text';
import { setText, taskText } from '../../exercises';
import { usePlayer, useWeightUnit } from '../../PlayerContext';
import { type SetValues, valuesOf } from '../../setValues';
import { ExerciseLayout, type ExerciseLayoutProps } from './ExerciseLayout';

interface Props extends Omit<ExerciseLayoutProps, 'exercise' | 'fallbackImage'> {
  item: LapExercise;
  /**
   * Take precedence over the values held in the item's data.
   */
  values?: SetValues;
  selected?: boolean;
  /** Makes the name a button. */
  onSelect?: () => void;
  /** Shows the link that replaces the exercise. */
  changeExercise?: () => void;
}

/** An exercise as it is being performed: what was planned and, once it is completed, what was done. */
export function PlayerExerciseInfo({ item, values, selected, onSelect, changeExercise, ...layout }: Props) {
  const { fallbackImage } = usePlayer();
  const unit = useWeightUnit();
  const { data, exercise } = item;
  const name = exercise?.name ?? '';
  const size = layout.largeFonts ? 16 : 14;
  const task = taskText(data, unit);
  // Empty unless the item is completed and counted in reps, so a completed exercise of another
  // type has no result line.
  const done = item.completed && data.execution_type === 'reps' ? setText(values ?? valuesOf(data), unit) : '';
  // The plan gives way to the result unless the row is selected. A completed reps exercise shows
  // its result alone, and when selected both; one not completed shows its plan. A completed
  // exercise of another type keeps its plan, as it has no result. Without a task there is no plan.
  const plan = task && (!done || selected) ? [`${strings('workout.planned')}:\u00a0`, task] : [];

  const lines = (
    <View style={styles.lines}>
      <Text variant="header" size={layout.largeFonts ? 22 : 16}>
        {name}
      </Text>
      {done ? (
        <Text variant="header" size={size} color={brand.colors.primary}>
          {done}
        </Text>
      ) : null}
      {plan.length > 0 ? (
        // Two texts, so that a narrow row breaks before the set and not inside it.
        <View style={styles.plan}>
          {plan.map((part) => (
            <Text key={part} size={size} color={brand.colors.light_text} style={styles.part}>
              {part}
            </Text>
          ))}
        </View>
      ) : null}
    </View>
  );

  // ExerciseLayout drops empty and repeated notes, so an instruction equal to the comment appears
  // once. The replace link stays outside the name's button, so each has its own press.
  return (
    <ExerciseLayout {...layout} {...{ exercise, fallbackImage }} notes={[data.coach_instruction, data.comment]}>
      {onSelect ? (
        <Touchable label={joinTexts([name, done, plan.join('')])} onPress={onSelect} pressedOpacity={1}>
          {lines}
        </Touchable>
      ) : (
        lines
      )}
      {changeExercise ? (
        <Touchable label={strings('workout.replace_exercise')} onPress={changeExercise} style={styles.link}>
          <Text variant="subTitle" color={brand.colors.linkText}>
            {strings('workout.replace_exercise')}
          </Text>
        </Touchable>
      ) : null}
    </ExerciseLayout>
  );
}

const styles = StyleSheet.create({
  lines: { gap: 3 },
  plan: { flexDirection: 'row', flexWrap: 'wrap' },
  part: { flexShrink: 1 },
  link: { alignSelf: 'flex-start', minHeight: 44, justifyContent: 'center' },
});
