import { isRecord, ownValue } from '@/lib/records';
import { textOf } from '@/lib/text';
import type { TextParams } from './types';

export const missingText = (name: string) => `[missing "${name}"]`;

export const valueAt = (table: object, key: string): unknown =>
  key.split('.').reduce<unknown>((node, step) => (isRecord(node) ? ownValue(node, step) : undefined), table);

/** One pass with a function, so that "$&" or "{{to}}" inside a value stays as it is. */
const fill = (text: string, params: TextParams) =>
  text.replace(/\{\{(\w+)\}\}/g, (_placeholder, name: string) =>
    Object.hasOwn(params, name) ? textOf(params[name]) : missingText(name),
  );

function pluralForm(forms: Record<string, unknown>, count: number): unknown {
  if (count === 0) return forms.zero ?? forms.other;
  return count === 1 ? (forms.one ?? forms.other) : forms.other;
}

/** What a table holds under a key: a text with its parameters filled in, or a list or record as it stands. */
export function lookup(table: object, key: string, params: TextParams): unknown {
  const found = valueAt(table, key);
  const isCounted = isRecord(found) && 'other' in found && params.count != null;
  const value = isCounted ? pluralForm(found, Number(params.count)) : found;
  return typeof value === 'string' ? fill(value, params) : value;
}
