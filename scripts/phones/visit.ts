import { setTimeout as wait } from 'node:timers/promises';
import { startSandbox } from '../../sandbox/server';
import { loadLayout } from './layout/layout';
import { createLine } from './oddReplies';
import { type App, startPhone } from './phone';

/** A screen that asks for nothing, and has not changed for so long, has all that it will. */
const STILL_MS = 300;
/** Some never rest: a countdown, or what is played. */
const PATIENCE_MS = 6000;

export type Visited = ReturnType<typeof startPhone>;

export interface Entry {
  name: string;
  edition: string;
  /** Nobody knows what it shows in another edition than its own. */
  shows?: string;
}

/** Opens an entry, and looks at it once nothing moves any more. */
export async function visit<Seen>(
  app: App,
  { name, edition, shows }: Entry,
  look: (phone: Visited, settle: () => Promise<void>, port: number) => Promise<Seen> | Seen,
): Promise<Seen> {
  await loadLayout();
  const { port, close } = await startSandbox();
  let changedAt = 0;
  const onFrame = () => {
    changedAt = performance.now();
  };
  const { send, isQuiet } = createLine(() => false);
  const phone = startPhone({ ...app, port, edition, send, onFrame, globals: { tourEntry: name } });
  async function settle(): Promise<void> {
    const end = performance.now() + PATIENCE_MS;
    changedAt = performance.now();
    const isStill = () => phone.hasText() && isQuiet() && performance.now() > changedAt + STILL_MS;
    while (!isStill() && performance.now() < end) await wait(50);
  }
  try {
    if (shows) await phone.see(shows);
    await settle();
    return await look(phone, settle, port);
  } finally {
    phone.stop();
    close();
  }
}
