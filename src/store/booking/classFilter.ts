import { isRecord } from '@/lib/records';

type Id = number | string;

/** What limits a list of classes. An empty list limits nothing. */
export interface ClassFilter<Key extends Id = Id> {
  gym: readonly Key[];
  /** A class's name is its type. */
  workoutType: readonly string[];
  instructor: readonly { id: Key; name: string }[];
}

export type FilterKind = keyof ClassFilter;

export const noFilter = { gym: [], workoutType: [], instructor: [] } as const satisfies ClassFilter;

/** Instructors are compared by id, since the service may send one anew; all else by value. */
const keyOf = (value: unknown) => (isRecord(value) ? value.id : value);

export const withoutChoice = <Value>(chosen: readonly Value[], value: Value): readonly Value[] =>
  chosen.filter((one) => keyOf(one) !== keyOf(value));

export const withChoice = <Value>(chosen: readonly Value[], value: Value): readonly Value[] =>
  chosen.some((one) => keyOf(one) === keyOf(value)) ? chosen : [...chosen, value];
