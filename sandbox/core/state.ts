import { mkdirSync, readFileSync, renameSync, writeFileSync } from 'node:fs';
import { dirname } from 'node:path';
import type { Area } from './area';
import type { Db } from './db';

const FIRST_FREE_ID = 10_000;

export function seedDb(areas: readonly Area[], now = Date.now()): Db {
  const db = { lastId: FIRST_FREE_ID, clockOffsetMs: now - Date.now() } as Db;
  for (const area of areas) area.seed?.(db);
  return db;
}

/** The state of the last run, unless it is damaged or from before an area was added. */
export function loadDb(file: string, fresh: Db): Db {
  try {
    const saved = JSON.parse(readFileSync(file, 'utf8'));
    return Object.keys(fresh).every((member) => member in saved) ? saved : fresh;
  } catch {
    return fresh;
  }
}

export function saveDb(file: string, db: Db): void {
  mkdirSync(dirname(file), { recursive: true });
  writeFileSync(`${file}.new`, JSON.stringify(db));
  renameSync(`${file}.new`, file);
}
