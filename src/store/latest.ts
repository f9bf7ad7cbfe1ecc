/** Entries of which only the last few to be opened are kept, newest first, since the slice is saved. */
export type Latest<Value> = { key: string; value: Value }[];

const MOST_KEPT = 8;

/** Ids come from the services as numbers, and from links and settings as texts. */
const keyOf = (ids: readonly (number | string)[]) => ids.join(' ');

export const keep = <Value>(held: Latest<Value>, value: Value, ...ids: (number | string)[]): Latest<Value> => {
  const key = keyOf(ids);
  return [{ key, value }, ...held.filter((entry) => entry.key !== key)].slice(0, MOST_KEPT);
};

export const find = <Value>(held: Latest<Value>, ...ids: (number | string)[]): Value | undefined => {
  const key = keyOf(ids);
  return held.find((entry) => entry.key === key)?.value;
};
