/** Sorted by name, as the language does it. One collator serves all pairs, since a phone takes long to build one. */
export function byName<One extends { name: string }>(all: readonly One[], language?: string): One[] {
  const { compare } = new Intl.Collator(language);
  return [...all].sort((one, other) => compare(one.name, other.name));
}
