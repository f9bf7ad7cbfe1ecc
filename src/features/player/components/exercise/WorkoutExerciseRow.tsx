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

const { white, text, light_text } = brand.colors;

/** An exercise as a workout plans it. The one that is being performed is a `PlayerExerciseInfo`. */
export function WorkoutExerciseRow({ data, weightUnit, ...layout }: Props) {
  const { exercise, largeFonts, small } = layout;
  return (
    <ExerciseLayout {...layout} notes={[data.coach_instruction, small ? undefined : data.comment]}>
      <Text variant="header" size={largeFonts ? 18 : 16} color={small ? white : text.dark}>
        {exercise?.name ?? ''}
      </Text>
      <Text size={largeFonts ? 16 : 14} color={small ? white : light_text}>
        {taskText(data, weightUnit)}
      </Text>
    </ExerciseLayout>
  );
}
