import { setTimeout as wait } from 'node:timers/promises';
import { startSandbox } from '../../sandbox/server';
import { tour } from '../../tour/entries';
import type { TourRow } from '../../tour/types';
import { look } from './checks/look';
import { firstFrameTasks } from './firstScreens';
import { createLine, type Oddity, pickOddity, type Replies, textOf } from './oddReplies';
import { type App, startPhone } from './phone';
import { visit } from './visit';

// What is tried on each system's phone.

type Task = (app: App) => Promise<void>;

/** How often each entry is opened with odd replies, and the seed that chooses them. */
const { ODD_TRIES = '1', ODD_SEED = '1' } = process.env;

/** Tells what a member would find wrong with the entry's page. Ends with what the service answered to it. */
const lookAt = (app: App, row: TourRow): Promise<Replies> =>
  visit(app, row, async (phone) => {
    for (const one of await look(phone, row.name)) app.report(one);
    return phone.replies;
  });

/** Nobody knows what an odd reply should show, but it must not break what does. */
async function drawOddly(app: App, { name, edition }: TourRow, oddity: Oddity): Promise<void> {
  // Some entries change what the next would find in the sandbox, so each gets its own.
  const { port, close } = await startSandbox();
  const line = createLine(() => phone.hasText(), oddity);
  const phone = startPhone({ ...app, port, edition, send: line.send, globals: { tourEntry: name } });
  try {
    await phone.rest(line.isQuiet);
  } finally {
    phone.stop();
    close();
  }
}

const openEntry =
  (row: TourRow): Task =>
  async (app) => {
    const replies = await lookAt(app, row);
    for (let left = Number(ODD_TRIES); left > 0; left -= 1) {
      const oddity = pickOddity(replies, `${row.name} ${ODD_SEED} ${left}`);
      if (!oddity) return;
      const report = (error: unknown) => {
        app.report(`After ${textOf(oddity)}:`);
        app.report(error);
      };
      await drawOddly({ ...app, report }, row, oddity);
    }
  };

/** One of today's entries in the demo account. */
const DIARY_ENTRY = '8412';

const journeys: Record<string, Task> = {
  'a member signs in, and later finds the diary without a connection': async (app) => {
    const { port, close } = await startSandbox();
    const phone = startPhone({ ...app, port, edition: 'pelno' });
    await phone.press('Log In');
    await phone.type('E-mail', 'demo@example.com');
    await phone.type('Password', 'demo-password');
    await phone.press('I approve terms & conditions');
    await phone.press('Log In');
    await phone.see(DIARY_ENTRY);
    phone.stop();
    close();

    const restarted = startPhone({ ...app, edition: 'pelno', memory: phone.memory });
    await restarted.see(DIARY_ENTRY);
    restarted.stop();
  },

  'whoever has landed in another time zone gets its clock': async (app) => {
    const phone = startPhone({ ...app, edition: 'pelno' });
    await phone.see('Log In');
    phone.travel('America/New_York');
    await wait(500);
    if (phone.restarts() !== 1) throw new Error('The app goes on with the clock of home.');
    phone.stop();
  },

  'a phone that cannot cast starts': async (app) => {
    const phone = startPhone({ ...app, edition: 'pelno', lacks: /^RNGC/ });
    await phone.see('Log In');
    phone.stop();
  },
};

const entries = Object.fromEntries(tour.map((row) => [row.name, openEntry(row)]));

export const tasks: Record<string, Task> = { ...journeys, ...firstFrameTasks, ...entries };
