import { setTimeout as wait } from 'node:timers/promises';
import { startSandbox } from '../../sandbox/server';
import { takeFirstFrame } from '../../scripts/phones/firstFrame';
import { readInstalled } from '../../scripts/phones/installed';
import { type Memory, readBundle, startPhone } from '../../scripts/phones/phone';
import type { Reading } from '../measure';
import { FIRST_IN_SIGHT, grown, SETTLE_MS, TODAYS_ENTRY } from './account';
import { compareTimes } from './compare';

// Starts the app and the empty one in turn, on played phones without a connection.

export interface PhoneStarts {
  time: Reading;
  /** In the first frame, and up to it. */
  views: number;
  modules: number;
}

const EDITION = 'pelno';
const REST_MS = 50;

const appOf = (bundle = '') => ({
  edition: EDITION,
  script: readBundle(bundle),
  installed: readInstalled('android'),
  report: console.error,
});

const [screen, ...bundles] = process.argv.slice(2);
const app = appOf(bundles[0]);
const empty = appOf(bundles[1]);

/** The phone of a member who has seen today's diary, and has two years of it. */
async function returningMember(): Promise<Memory> {
  const { port, close } = await startSandbox();
  const phone = startPhone({ ...app, port, globals: { tourEntry: 'training' } });
  await phone.see(TODAYS_ENTRY);
  await wait(SETTLE_MS);
  phone.stop();
  // What is saved on leaving.
  await wait(REST_MS);
  close();
  const { storage, secrets } = phone.memory;
  return { secrets, storage: new Map([...storage].map(([name, value]) => [name, grown(name, value)])) };
}

async function measure(): Promise<PhoneStarts> {
  const memory = screen === 'diary' ? await returningMember() : undefined;
  const start = () => takeFirstFrame(memory ? FIRST_IN_SIGHT : 'Log In', { ...app, memory });
  const { views, modules } = await start();
  const timed = async (frame: Promise<{ ms: number }>) => {
    const { ms } = await frame;
    // What a phone leaves behind must not be done or cleared away at the cost of the next.
    await wait(REST_MS);
    globalThis.gc?.();
    return ms;
  };
  const time = await compareTimes(
    () => timed(start()),
    () => timed(takeFirstFrame('Nothing here', empty)),
  );
  return { time, views, modules };
}

void measure().then((starts) => process.send?.(starts, () => process.exit()));
