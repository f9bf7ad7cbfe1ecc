import { createHash } from 'node:crypto';
import { existsSync, globSync, mkdirSync, readFileSync, renameSync, writeFileSync } from 'node:fs';
import { dirname } from 'node:path';
import type { Area } from './area';
import type { Db } from './db';

const FIRST_FREE_ID = 10_000;

export function seedDb(areas: readonly Area[], now = Date.now()): Db {
  const db = { lastId: FIRST_FREE_ID, clockOffsetMs: now - Date.now() } as Db;
  for (const area of areas) area.seed?.(db);
  return db;
}

let sources: string | undefined;

function sourcesOfSandbox(): string {
  const hash = createHash('sha1');
  const files = globSync('sandbox/**/*.ts').filter((file) => !file.endsWith('.test.ts'));
  for (const file of files.sort()) hash.update(readFileSync(file));
  return hash.digest('hex');
}

/** The state of the last run. What another version of the sandbox has saved may lack what this one reads. */
export function loadDb(file: string, fresh: Db): Db {
  sources = sourcesOfSandbox();
  if (!existsSync(file)) return fresh;
  try {
    const saved = JSON.parse(readFileSync(file, 'utf8'));
    if (saved.sources === sources) return saved.db;
  } catch {
    // It is damaged.
  }
  // biome-ignore lint/suspicious/noConsole: it is for whoever has started the sandbox.
  console.log('The sandbox has changed since its last run, so it starts anew, with fresh demo data.');
  return fresh;
}

export function saveDb(file: string, db: Db): void {
  mkdirSync(dirname(file), { recursive: true });
  writeFileSync(`${file}.new`, JSON.stringify({ sources, db }));
  renameSync(`${file}.new`, file);
}
