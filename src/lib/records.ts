export type DeepPartial<T> = T extends readonly unknown[] | ((...args: never[]) => unknown)
  ? T
  : T extends object
    ? { [Key in keyof T]?: DeepPartial<T[Key]> }
    : T;

export const isRecord = (value: unknown): value is Record<string, unknown> =>
  typeof value === 'object' && value !== null && !Array.isArray(value);

/** Reads a member by a key from outside, which must not find `constructor` and its kin. */
export const ownValue = <Value>(record: Readonly<Record<string, Value>>, key: string): Value | undefined =>
  Object.hasOwn(record, key) ? record[key] : undefined;

/** Lays one tree over another. Records are merged key by key; anything else, lists too, is replaced whole. */
export function mergeDeep<T extends object>(base: T, over: DeepPartial<NoInfer<T>> | undefined): T {
  const merged: Record<string, unknown> = { ...(base as Record<string, unknown>) };
  for (const [key, value] of Object.entries(over ?? {})) {
    const held = ownValue(merged, key);
    if (value !== undefined) merged[key] = isRecord(held) && isRecord(value) ? mergeDeep(held, value) : value;
  }
  return merged as T;
}

/** The members that are another value than in the record as it was opened: what a form has changed. */
export const changesOf = <Fields extends object>(opened: Fields, edited: Fields): Partial<Fields> =>
  Object.fromEntries(
    Object.entries(edited).filter(([key, value]) => value !== opened[key as keyof Fields]),
  ) as Partial<Fields>;

/** The parsed value, or undefined when the text is not JSON. */
export function parseJson(text: string | null | undefined): unknown {
  try {
    return JSON.parse(text ?? '');
  } catch {
    return undefined;
  }
}
