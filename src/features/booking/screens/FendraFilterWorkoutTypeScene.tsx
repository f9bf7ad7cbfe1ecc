/*
 * Offers the workout types found in the class week of the given day, or of today when none is
 * given.
 */
import type { ScreenProps } from '@/navigation/types';
import { useToday } from '@/ui/useNow';
import { toListed, useClassWeek } from '../chain/classWeek';
import { choicesIn } from '../classFilter';
import { ChainFilterPicker } from '../components/ChainFilterPicker';

export function FendraFilterWorkoutTypeScene({ route }: ScreenProps<'fendra_filter_workout_type'>) {
  const today = useToday();
  const { result, ...states } = useClassWeek(route.params?.day ?? today);
  // A workout type has no id of its own here, so its name serves as both id and label.
  const { workoutTypes } = choicesIn((result?.classes ?? []).map(toListed));
  return (
    <ChainFilterPicker
      kind="workoutType"
      choices={workoutTypes.sort().map((name) => ({ id: name, name }))}
      {...states}
    />
  );
}
