/*
 * Runs a child Node process in a temporary folder with its own `.env` and compares the two service
 * addresses it prints. The rows differ in whether `run.loadSettings()` is called before
 * `run.toolEnv()`.
 */
import { execFileSync } from 'node:child_process';
import { mkdtempSync, rmSync, writeFileSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { pathToFileURL } from 'node:url';
import { onTestEnd } from './cleanup';

const tsx = pathToFileURL(require.resolve('tsx')).href;
/**
 * Quoted as JSON, so that backslashes in a Windows path survive being pasted into the script.
 */
const run = JSON.stringify(require.resolve('../scripts/support/run.ts'));

test.each([
  ['a test', '', 'undefined undefined'],
  ['`npm start`', 'run.loadSettings();', 'https://shell.example https://gym.example'],
])('%s builds the app with the right services', (_, first, expected) => {
  const folder = mkdtempSync(join(tmpdir(), 'settings-'));
  onTestEnd(() => rmSync(folder, { recursive: true }));
  writeFileSync(
    join(folder, '.env'),
    'EXPO_PUBLIC_API_URL=https://file.example\nEXPO_PUBLIC_WEB_URL=https://gym.example',
  );
  const tell = 'const { EXPO_PUBLIC_API_URL: api, EXPO_PUBLIC_WEB_URL: web } = run.toolEnv(); console.log(api, web);';
  const script = `const run = require(${run}); ${first} ${tell}`;
  const env = { ...process.env, EXPO_PUBLIC_API_URL: 'https://shell.example' };
  const printed = execFileSync(process.execPath, ['--import', tsx, '--eval', script], { cwd: folder, env });
  expect(printed.toString().trim()).toBe(expected);
});
