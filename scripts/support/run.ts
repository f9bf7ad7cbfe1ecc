import { exec, spawnSync } from 'node:child_process';
import { existsSync, readFileSync } from 'node:fs';
import { parseEnv, promisify } from 'node:util';

const fromShell = { ...process.env };

// They may name the real services, to which a test would send its registrations.
for (const name of Object.keys(process.env)) if (name.startsWith('EXPO_PUBLIC_')) delete process.env[name];

export const settingsIn = (file: string) => (existsSync(file) ? parseEnv(readFileSync(file, 'utf8')) : {});

/**
 * For what serves the app to its owner, and never for tests. An edition's own settings stand over those for all, and
 * under what the shell says.
 */
export function loadSettings(edition?: string): void {
  Object.assign(process.env, settingsIn('.env'), edition && settingsIn(`.env.${edition}`), fromShell);
}

/** Expo needs no account and no network for anything that these scripts ask of it, and would read `.env` by itself. */
export const toolEnv = (extra?: Record<string, string>) => ({
  ...process.env,
  EXPO_OFFLINE: '1',
  EXPO_NO_TELEMETRY: '1',
  EXPO_NO_DOTENV: '1',
  ...extra,
});

export function fail(message: string): never {
  console.error(message);
  process.exit(1);
}

export const succeeds = (command: string, env?: Record<string, string>): boolean =>
  spawnSync(command, { shell: true, stdio: 'inherit', env: toolEnv(env) }).status === 0;

export function step(title: string, command: string, env?: Record<string, string>): void {
  console.log(`\n${title}`);
  if (!succeeds(command, env)) fail(`\nStopped at: ${title}`);
}

/** Quick checks, by title. Each tells what it has found as soon as it ends. */
export async function sideBySide(checks: Record<string, string>): Promise<void> {
  console.log(`\n${Object.keys(checks).join(', ')}`);
  const run = async ([title, command]: [string, string]) => {
    const tell = ({ stdout, stderr }: { stdout: string; stderr: string }) => {
      console.error(`\n${title}\n${stdout}${stderr}`);
      return title;
    };
    return promisify(exec)(command, { env: toolEnv(), maxBuffer: Number.POSITIVE_INFINITY }).then(() => [], tell);
  };
  const failed = (await Promise.all(Object.entries(checks).map(run))).flat();
  if (failed.length) fail(`\nStopped at: ${failed.join(', ')}`);
}
