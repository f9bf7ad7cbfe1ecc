import type { Language } from '@/config/languages';
import { textOf } from '@/lib/text';
import { setPageLanguage } from '@/platform/locale';
import { assembleTable, english } from './assemble';
import { lookup, missingText, type Table } from './lookup';
import type { GroupKey, TextKey, TextParams, TextValues } from './types';
import { writeNumber } from './writeNumber';

let running: { language: Language; table: Table } = { language: 'en', table: english };
let wanted: Language = 'en';

export const currentLocale = (): Language => running.language;

/** Loads a language with the edition's own wording, then switches to it. Of two changes the later one holds. */
export async function setLocale(language: Language): Promise<void> {
  wanted = language;
  const table = await assembleTable(language);
  if (wanted !== language) return;
  running = { language, table };
  setPageLanguage(language);
}

const write = (value: unknown): string =>
  typeof value === 'number' && Number.isFinite(value) ? writeNumber(value, running.language) : textOf(value);

/** The text of a key in the running language. Call it when drawing, never when a module loads. */
export function strings(key: TextKey, params?: TextParams): string;
export function strings<Key extends GroupKey>(key: Key): TextValues[Key];
export function strings(key: string, params: TextParams = {}): unknown {
  return lookup(running.table, key, params, write) ?? missingText(key);
}

/** For a key built from outside data: its text, or undefined when there is none and the caller must fall back. */
export function findString(key: string, params: TextParams = {}): string | undefined {
  const found = lookup(running.table, key, params, write);
  return typeof found === 'string' ? found : undefined;
}
