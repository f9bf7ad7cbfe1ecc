import type { ClassFilter } from '@/store/booking/classFilter';

type Named = ClassFilter['instructor'][number];

/** A class, as its filter sees it. */
export interface Listed<Instructor extends Named = Named> {
  name: string;
  instructors?: readonly Instructor[];
}

/** The chosen gyms are no part of it: only their classes are asked for. */
export const applyFilters = <One extends Listed>(
  classes: readonly One[],
  { workoutType, instructor }: ClassFilter,
): One[] =>
  classes.filter(
    ({ name, instructors }) =>
      (workoutType.length === 0 || workoutType.includes(name)) &&
      (instructor.length === 0 || instructor.some((chosen) => instructors?.some(({ id }) => id === chosen.id))),
  );

/** How many kinds of filter are in use. */
export const countFilters = ({ gym, workoutType, instructor }: ClassFilter, withGyms = true): number =>
  [withGyms ? gym : [], workoutType, instructor].filter(({ length }) => length > 0).length;

/** All that the pickers of the filter can offer, in the order in which the week holds it. */
export function choicesIn<Instructor extends Named>(week: readonly Listed<Instructor>[]) {
  const instructors = new Map<Named['id'], Instructor>();
  for (const one of week.flatMap(({ instructors: all }) => all ?? [])) {
    if (!instructors.has(one.id)) instructors.set(one.id, one);
  }
  return { workoutTypes: [...new Set(week.map(({ name }) => name))], instructors: [...instructors.values()] };
}
