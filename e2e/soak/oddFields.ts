import type { OddField } from './network';

type Path = OddField['path'];

const ODDITIES = [null, undefined, 'odd', '', 7, 0, -1, true, false, {}, []];

/** The paths to all that a reply holds. Those that differ only in a list's entry stand together. */
function pathsIn(value: unknown, path: Path = [], found = new Map<string, Path[]>()): Map<string, Path[]> {
  const name = path.map((key) => (typeof key === 'number' ? '' : key)).join('.');
  if (path.length > 0) found.set(name, [...(found.get(name) ?? []), path]);
  if (typeof value !== 'object' || value === null) return found;
  for (const [key, inner] of Object.entries(value)) {
    pathsIn(inner, [...path, Array.isArray(value) ? Number(key) : key], found);
  }
  return found;
}

export const pick = <Item>(items: readonly Item[], random: () => number) => items[Math.floor(random() * items.length)];

/** Makes one field of a reply null, missing, of another type or another value. */
export function pickOddField(reply: unknown, random: () => number, oddities = ODDITIES): OddField | undefined {
  const path = pick(pick([...pathsIn(reply).values()], random) ?? [], random);
  if (!path) return undefined;
  const current = path.reduce((part, key) => Object(part)[key], reply);
  const isEntry = typeof path.at(-1) === 'number';
  // An empty list is no odd one.
  const isSound = (odd: unknown) => odd === current || (Array.isArray(odd) && Array.isArray(current));
  const others = oddities.filter((odd) => !isSound(odd) && !(isEntry && odd === undefined));
  return { path, value: pick(others, random) };
}
