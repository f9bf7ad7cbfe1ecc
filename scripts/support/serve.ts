import type { Site } from '../../sandbox/core/site';
import { startSandbox } from '../../sandbox/server';

const STATE_FILE = '.sandbox/state.json';

/** Whether it is free was looked up before any long wait, in `launch.mjs`. */
export const port = Number(process.env.PORT);

export const serveSandbox = (site?: Site) =>
  startSandbox({ port, site, stateFile: process.env.SANDBOX_STATE === 'memory' ? undefined : STATE_FILE });
