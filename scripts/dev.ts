import { spawn } from 'node:child_process';
import { toolEnv } from './support/run';
import { port, serveSandbox } from './support/serve';

async function dev() {
  const bundlerPort = port + 1;
  await serveSandbox();
  console.log(
    `The sandbox is on port ${port}. With fast refresh, the app is at http://pelno.localhost:${bundlerPort}/`,
  );

  const EXPO_PUBLIC_SANDBOX_URL = process.env.EXPO_PUBLIC_SANDBOX_URL || `http://localhost:${port}`;
  const args = [require.resolve('expo/bin/cli'), 'start', '--port', String(bundlerPort)];
  const bundler = spawn(process.execPath, args, { stdio: 'inherit', env: toolEnv({ EXPO_PUBLIC_SANDBOX_URL }) });
  for (const signal of ['SIGINT', 'SIGTERM'] as const) process.on(signal, () => bundler.kill(signal));
  bundler.on('exit', (code) => process.exit(code ?? 0));
}

void dev();
