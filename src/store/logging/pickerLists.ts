/*
 * Turns catalogue replies into lists for the pickers. Activity types are split into a few recent
 * ones and the rest. Strength exercises become one flat array in which headings and exercises
 * alternate as rows, told apart by `type`.
 */
import type { ActivityType, StrengthExercise } from '@/api/logging/catalogueRecords';
import { strings } from '@/i18n/strings';

export const EXERCISE_TYPE_BIG_LABEL = 0;
export const EXERCISE_TYPE_LABEL = 1;
export const EXERCISE_TYPE_EXERCISE = 2;

/** The heading of all groups, the heading of one, or an exercise. */
export type ExerciseRow =
  | { type: typeof EXERCISE_TYPE_BIG_LABEL | typeof EXERCISE_TYPE_LABEL; title: string }
  | (StrengthExercise & { type: typeof EXERCISE_TYPE_EXERCISE });

const MOST_RECENT = 5;

/** Every type is in exactly one of the two lists, in the service's order. Only strength training can do without an id. */
export function splitActivityTypes(activities: readonly ActivityType[]) {
  const usable = activities.filter(({ id, type }) => id !== undefined || type === 'strength');
  const recent = usable.filter(({ is_recent }) => is_recent).slice(0, MOST_RECENT);
  // Compares the objects themselves, so a recent type beyond the fifth lands here: with 1 to 7 all
  // recent except 2, `recent` is 1, 3, 4, 5, 6 and this list 2, 7.
  return { recent, alphabetical: usable.filter((activity) => !recent.includes(activity)) };
}

const heading = (title: string): ExerciseRow => ({ type: EXERCISE_TYPE_LABEL, title });
/**
 * The row's `type` comes after the spread so that it wins over a field of that name.
 */
const exerciseRow = (exercise: StrengthExercise): ExerciseRow => ({ ...exercise, type: EXERCISE_TYPE_EXERCISE });
const groupName = (group: readonly StrengthExercise[]) => group[0]?.group_name ?? '';

export function exercisePicker(byGroup: readonly StrengthExercise[][], recent: readonly StrengthExercise[]) {
  // An empty group has no first exercise to be named after and would leave a blank heading.
  const groups = byGroup.filter((group) => group.length > 0);
  const strengthExercises: ExerciseRow[] = [
    ...(recent.length > 0 ? [heading(strings('log_activity.select_activity_latest'))] : []),
    ...recent.map(exerciseRow),
    { type: EXERCISE_TYPE_BIG_LABEL, title: strings('log_activity.select_by_muscle_group') },
    ...groups.flatMap((group): ExerciseRow[] => [heading(groupName(group)), ...group.map(exerciseRow)]),
  ];
  return { strengthExercises, muscleGroups: groups.map(groupName) };
}
