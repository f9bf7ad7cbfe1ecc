/*
 * Runs a state through saveDb and loadDb and checks which one comes back. A file that was cut
 * short, lacks a source hash or holds another one must give the fresh state and log one message,
 * while an untouched file gives the saved state silently.
 */
import { mkdtempSync, readFileSync, rmSync, writeFileSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { onTestEnd } from '@test/cleanup';
import type { Db } from './db';
import { loadDb, saveDb } from './state';

test.each([
  ['the same sandbox', (text: string) => text, 'saved', 0],
  ['another version of it', (text: string) => text.replace(/"sources":"\w+"/, '"sources":"older"'), 'fresh', 1],
  ['a version that kept no account of itself', () => '{"lastId":"saved"}', 'fresh', 1],
  ['one that was cut off', (text: string) => text.slice(0, -5), 'fresh', 1],
])('after %s it starts with the right state, and tells of a new one', (_, spoil, expected, told) => {
  const log = jest.spyOn(console, 'log').mockClear().mockImplementation();
  const folder = mkdtempSync(join(tmpdir(), 'sandbox-'));
  onTestEnd(() => rmSync(folder, { recursive: true }));
  const file = join(folder, 'state.json');
  const stateOf = (lastId: string) => ({ lastId }) as unknown as Db;

  // This load must precede saveDb, since it computes the hash that saveDb writes. With no file
  // yet, it logs nothing.
  expect(loadDb(file, stateOf('fresh'))).toEqual(stateOf('fresh'));
  saveDb(file, stateOf('saved'));
  writeFileSync(file, spoil(readFileSync(file, 'utf8')));
  expect(loadDb(file, stateOf('fresh'))).toEqual(stateOf(expected));
  expect(log).toHaveBeenCalledTimes(told);
});
