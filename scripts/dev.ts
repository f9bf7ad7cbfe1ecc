/*
 * Runs the sandbox on one port and Expo's bundler on the next, so 8080 brings 8081 with it. The
 * sandbox is told the bundler's port and is awaited before the bundler starts as a child process.
 * From then on this process lives as long as the bundler does.
 */
import { spawn } from 'node:child_process';
import { loadSettings, toolEnv } from './support/run';
import { port, serveSandbox } from './support/serve';
import { site } from './support/site';

async function dev() {
  loadSettings();
  const bundlerPort = port + 1;
  await serveSandbox({ ...site, appPort: bundlerPort });
  console.log(`
With fast refresh, the app is at http://pelno.localhost:${bundlerPort}/
Its editions and screens are listed at http://localhost:${port}/
`);

  // An empty setting counts as none, because of the ||.
  const EXPO_PUBLIC_SANDBOX_URL = process.env.EXPO_PUBLIC_SANDBOX_URL || `http://localhost:${port}`;
  const args = [require.resolve('expo/bin/cli'), 'start', '--localhost', '--port', String(bundlerPort)];
  // Without the second setting, the bundler would refuse the editions' hosts.
  const env = toolEnv({ EXPO_PUBLIC_SANDBOX_URL, REACT_NATIVE_PACKAGER_HOSTNAME: 'localhost' });
  const bundler = spawn(process.execPath, args, { stdio: 'inherit', env });
  // With these handlers Node no longer ends by itself on a signal. It waits for the bundler's exit
  // below.
  for (const signal of ['SIGINT', 'SIGTERM'] as const) process.on(signal, () => bundler.kill(signal));
  // The code is null when a signal ended the bundler, and that counts as a normal end.
  bundler.on('exit', (code) => process.exit(code ?? 0));
}

void dev();
