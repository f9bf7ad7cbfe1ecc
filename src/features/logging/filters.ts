import type { ActivityKind, ActivityType } from '@/api/logging/catalogueRecords';
import type { TorvaneActivityCategory } from '@/api/logging/torvaneRecords';
import { EXERCISE_TYPE_EXERCISE, type ExerciseRow } from '@/store/logging/pickerLists';

const contains = (text: string | undefined, search: string) =>
  (text ?? '').toLowerCase().includes(search.toLowerCase());

export const filterTypes = (types: readonly ActivityType[], search: string, kind?: ActivityKind): ActivityType[] =>
  types.filter(({ name, type }) => (!kind || type === kind) && contains(name, search));

/** The exercises that match, each under its headings. Without a chosen group, the search covers the groups' names too. */
export function applyFilter(rows: readonly ExerciseRow[], search: string, group: string): readonly ExerciseRow[] {
  if (!search && !group) return rows;
  const kept: ExerciseRow[] = [];
  // The headings that no match has followed yet. One gives way to the next of its own rank or a higher one.
  let waiting: ExerciseRow[] = [];
  for (const row of rows) {
    if (row.type !== EXERCISE_TYPE_EXERCISE) {
      waiting = [...waiting.filter(({ type }) => type < row.type), row];
      continue;
    }
    const named = contains(row.name, search);
    if (group ? named && row.group_name === group : named || contains(row.group_name, search)) {
      kept.push(...waiting, row);
      waiting = [];
    }
  }
  return kept;
}

/** A category whose own name matches is kept whole. */
export const filterCategories = (categories: readonly TorvaneActivityCategory[], search: string) =>
  categories.flatMap((category) => {
    if (contains(category.name, search)) return category;
    const activities = category.activities.filter(({ name }) => contains(name, search));
    return activities.length > 0 ? { ...category, activities } : [];
  });
