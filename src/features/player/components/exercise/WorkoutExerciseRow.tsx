import { brand } from '@/config/style';
import type { PlayedExerciseData } from '@/store/player/items';
import { Text } from '@/ui/text/Text';
import { taskText } from '../../exercises';
import { ExerciseLayout, type ExerciseLayoutProps } from './ExerciseLayout';

interface Props extends ExerciseLayoutProps {
  data: PlayedExerciseData;
  weightUnit?: string;
  /** For a dark ground: white, with a low picture and without the member's comment. */
  small?: boolean;
}

/** An exercise as a workout plans it. The one that is being performed is a `PlayerExerciseInfo`. */
export function WorkoutExerciseRow({ data, weightUnit, ...layout }: Props) {
  const { exercise, largeFonts, small } = layout;
  const color = small ? brand.colors.white : brand.colors.text.dark;
  return (
    <ExerciseLayout {...layout} notes={[data.coach_instruction, small ? undefined : data.comment]}>
      <Text variant="header" size={largeFonts ? 18 : 15} color={color}>
        {exercise?.name ?? ''}
      </Text>
      <Text size={largeFonts ? 16 : 14} color={color}>
        {taskText(data, weightUnit)}
      </Text>
    </ExerciseLayout>
  );
}
