/*
 * Draws two parts of a logged workout: its cardio machines and a single row that stands for its
 * exercises. Each part draws nothing when its list is missing or empty, so a caller can pass on
 * whatever the entry holds.
 */
import type { CardioRow } from '@/api/diary/records';
import { useUnits } from '@/features/common/useUnits';
import { CardioMachine } from '@/features/workouts/components/CardioMachine';
import { strings } from '@/i18n/strings';
import { formatNotationDuration } from '@/i18n/times';
import { ReactNavigationActions } from '@/navigation/ReactNavigationActions';
import type { RouteParams } from '@/navigation/types';
import { Section } from '@/ui/layout/Section';
import { ListRow } from '@/ui/lists/ListRow';
import { RowsCard } from '@/ui/lists/RowsCard';
import { cardioStats } from '../../figures';

/** The machines of a gym-cardio session. */
export function PerformedWorkoutActivities({ activities }: { activities?: readonly CardioRow[] }) {
  // Read before the early return, since React needs the same hooks in each render.
  const units = useUnits();
  if (!activities?.length) return null;
  return (
    <Section title={strings('notations.cardio_activities')}>
      <RowsCard>
        {activities.map((row, index) => (
          <CardioMachine
            key={index}
            logged
            name={row.activity}
            length={formatNotationDuration(row.duration, row.duration_unit)}
            figures={cardioStats(row, units)}
            comment={row.comment}
          />
        ))}
      </RowsCard>
    </Section>
  );
}

/** Names the muscle groups, and leads to the sets unless they are part of a program that someone else follows. */
export function PerformedWorkoutExercises(props: RouteParams['exercises'] & { exercisesArePublic: boolean }) {
  const { exercises, workoutOrder, exercisesArePublic } = props;
  if (!exercises?.length) return null;
  const title = strings('notations.exercises_x', { exercises: exercises.length });
  // The `[]` at the end drops an exercise without a group name, because `flatMap` flattens it to
  // nothing.
  const names = exercises.flatMap(({ group, group_name }) => group?.name ?? group_name ?? []);
  // A `Set` keeps the first of each name in order: Chest, Back, Chest becomes "Chest, Back", under
  // a title that still counts 3 exercises. If no group is named this is '', and the row shows the
  // title instead.
  const groups = [...new Set(names)].join(', ');
  const open = () => ReactNavigationActions.exercises({ exercises, workoutOrder });

  return (
    <Section title={title}>
      <RowsCard>
        <ListRow icon="workouts" title={groups || title} onPress={exercisesArePublic ? open : undefined} />
      </RowsCard>
    </Section>
  );
}
