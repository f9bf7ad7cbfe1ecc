import { spawnSync } from 'node:child_process';
import { existsSync } from 'node:fs';

if (existsSync('.env')) process.loadEnvFile('.env');

/** Expo needs no account and no network for anything that these scripts ask of it. */
export const toolEnv = (extra?: Record<string, string>) => ({
  ...process.env,
  EXPO_OFFLINE: '1',
  EXPO_NO_TELEMETRY: '1',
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
