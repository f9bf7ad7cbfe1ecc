import { setTimeout as wait } from 'node:timers/promises';
import { startSandbox } from '../../sandbox/server';
import { ASSETS } from './bundles';
import { loadLayout } from './layout/layout';
import { createLine, type Replies } from './oddReplies';
import { type App, startPhone } from './phone';

const TURN_MS = 30;
/**
 * A screen that asks for nothing, and has not changed for so many turns, has all that it will. On a busy machine an app
 * can get no turn for seconds.
 */
const STILL_TURNS = 10;
/** Some never rest: a countdown, or what is played. */
const MOST_TURNS = 200;

export interface Visited extends ReturnType<typeof startPhone> {
  /** What the service had answered when the entry showed. */
  replies: Replies;
  /** Where the sandbox listens. */
  port: number;
  /** Waits until nothing moves any more. */
  settle(turns?: number): Promise<void>;
}

export interface Entry {
  name: string;
  edition: string;
  /** Nobody knows what it shows in another edition than its own. */
  shows?: string;
}

/** Opens an entry on a phone that lays out what it draws, and looks at it once nothing moves any more. */
export async function visit<Seen>(
  app: App,
  { name, edition, shows }: Entry,
  look: (phone: Visited) => Promise<Seen> | Seen,
): Promise<Seen> {
  await loadLayout();
  const { port, close } = await startSandbox();
  let frames = 0;
  const onFrame = () => {
    frames += 1;
  };
  const line = createLine(() => phone.hasText());
  const phone = startPhone({
    ...app,
    assets: ASSETS,
    port,
    edition,
    send: line.send,
    onFrame,
    globals: { tourEntry: name },
  });
  async function settle(turns = STILL_TURNS): Promise<void> {
    let still = 0;
    for (let left = MOST_TURNS; left > 0 && still < turns; left -= 1) {
      const before = frames;
      await wait(TURN_MS);
      still = frames === before && line.isQuiet() && !phone.isMoving() && phone.hasText() ? still + 1 : 0;
    }
  }
  try {
    if (shows) await phone.see(shows);
    const replies = { ...line.replies };
    await settle();
    return await look({ ...phone, replies, port, settle });
  } finally {
    phone.stop();
    close();
  }
}
