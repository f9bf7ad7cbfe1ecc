import { once } from 'node:events';
import { createServer } from 'node:net';
import type { Site } from '../../sandbox/core/site';
import { startSandbox } from '../../sandbox/server';
import { fail } from './run';

const STATE_FILE = '.sandbox/state.json';

/** The port from `PORT`, checked before any long wait. */
export async function freePort(): Promise<number> {
  const port = Number(process.env.PORT || 8080);
  if (!Number.isInteger(port) || port < 1 || port > 65535)
    fail(`PORT must be a number from 1 to 65535, not "${process.env.PORT}".`);
  const probe = createServer().listen(port, '127.0.0.1');
  await once(probe, 'listening').catch(({ code }) =>
    fail(
      `Port ${port} ${code === 'EADDRINUSE' ? 'is in use' : 'cannot be opened'}. Choose another, as in: PORT=${port + 1} npm start`,
    ),
  );
  await once(probe.close(), 'close');
  return port;
}

export const serveSandbox = (port: number, site?: Site) =>
  startSandbox({ port, site, stateFile: process.env.SANDBOX_STATE === 'memory' ? undefined : STATE_FILE });
