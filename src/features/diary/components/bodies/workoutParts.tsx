import { StyleSheet, View } from 'react-native';
import type { CardioRow } from '@/api/diary/records';
import { style as brand } from '@/config/style';
import { strings } from '@/i18n/strings';
import { formatNotationDuration } from '@/i18n/unitTexts';
import { ReactNavigationActions } from '@/navigation/ReactNavigationActions';
import type { RouteParams } from '@/navigation/types';
import { ListRow } from '@/ui/lists/ListRow';
import { Picture } from '@/ui/Picture';
import { Text } from '@/ui/text/Text';
import { cardioStats } from '../../figures';
import { useUnits } from '../../useUnits';
import { RowsCard, Section } from '../detail/Section';

const { white, light_text, dark_background } = brand.colors;

/** The machines of a gym-cardio session. */
export function PerformedWorkoutActivities({ activities }: { activities?: readonly CardioRow[] }) {
  const units = useUnits();
  if (!activities?.length) return null;
  return (
    <Section title={strings('notations.cardio_activities')}>
      <RowsCard>
        {activities.map((row, index) => (
          <View key={index} style={styles.machine}>
            <View style={styles.row}>
              <Text variant="h6" style={styles.wide}>
                {row.activity}
              </Text>
              <View style={styles.pill}>
                <Picture name="tiny_clock" size={12} color={white} />
                <Text variant="h8" color={white}>
                  {formatNotationDuration(row.duration ?? 0, row.duration_unit)}
                </Text>
              </View>
            </View>
            <View style={styles.figures}>
              {cardioStats(row, units).map(({ title, value }) => (
                <Text key={title} variant="group" color={light_text}>
                  {`${title}: `}
                  <Text variant="groupBold">{value}</Text>
                </Text>
              ))}
            </View>
            {row.comment ? (
              <Text variant="group">
                <Text variant="groupBold">Comment: </Text>
                {row.comment}
              </Text>
            ) : null}
          </View>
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
  const names = exercises.flatMap(({ group, group_name }) => group?.name ?? group_name ?? []);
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

const styles = StyleSheet.create({
  machine: { gap: 8, padding: 16 },
  row: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  wide: { flex: 1 },
  pill: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 5,
    paddingHorizontal: 10,
    paddingVertical: 4,
    borderRadius: 12,
    backgroundColor: dark_background,
  },
  figures: { flexDirection: 'row', flexWrap: 'wrap', columnGap: 14, rowGap: 4 },
});
