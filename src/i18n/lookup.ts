import { isRecord, mergeDeep, ownValue } from '@/lib/records';
import { textOf } from '@/lib/text';
import { pluralForm } from './plurals';
import type { TextParams } from './types';

export const missingText = (name: string) => `[missing "${name}"]`;

export type Texts = Readonly<Record<string, unknown>>;

/** Gives what stands under the first step of a key. */
export type Table = (section: string) => unknown;

function lay(below: unknown, above: unknown): unknown {
  if (above === undefined) return below;
  return isRecord(below) && isRecord(above) ? mergeDeep(below, above) : above;
}

/** Lays tables over one another, from the bottom; each section when one of its texts is first read. */
export function layTables(layers: readonly Texts[]): Table {
  const sections = new Map<string, unknown>();
  return (name) => {
    if (!sections.has(name)) sections.set(name, layers.map((layer) => ownValue(layer, name)).reduce(lay, undefined));
    return sections.get(name);
  };
}

function valueAt(table: Table, key: string): unknown {
  const [section = '', ...steps] = key.split('.');
  return steps.reduce<unknown>((node, step) => (isRecord(node) ? ownValue(node, step) : undefined), table(section));
}

/** One pass with a function, so that "$&" or "{{to}}" inside a value stays as it is. */
const fill = (text: string, params: TextParams, write: (value: unknown) => string) =>
  text.replace(/\{\{(\w+)\}\}/g, (_placeholder, name: string) =>
    Object.hasOwn(params, name) ? write(params[name]) : missingText(name),
  );

/** What a table holds under a key: a text with its parameters filled in, or a list or record as it stands. */
export function lookup(table: Table, key: string, params: TextParams, write = textOf): unknown {
  const found = valueAt(table, key);
  const isCounted = isRecord(found) && 'other' in found && params.count != null;
  const value = isCounted ? pluralForm(found, Number(params.count)) : found;
  return typeof value === 'string' ? fill(value, params, write) : value;
}
