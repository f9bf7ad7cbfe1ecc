/*
 * Gathers the tasks to try on a played phone, keyed by name, from three sources: the journeys
 * written here, the first frame tasks and one task for each row of the tour. The tasks written
 * here start a phone, wait until it shows something and stop it, and they fail by rejecting.
 */
import { startSandbox } from '../../sandbox/server';
import { tour } from '../../tour/entries';
import type { TourRow } from '../../tour/types';
import { firstFrameTasks } from './firstScreens';
import { type App, startPhone } from './phone';

// What is tried on each system's phone.

type Task = (app: App) => Promise<void>;

const openEntry =
  ({ name, edition, shows }: TourRow): Task =>
  async (app) => {
    // Some entries change what the next would find in the sandbox, so each gets its own.
    const { port, close } = await startSandbox();
    const phone = startPhone({ ...app, port, edition, globals: { tourEntry: name } });
    // `finally` stops the phone and the sandbox when the text never shows, too, and still passes
    // the rejection on to the caller.
    await phone.see(shows).finally(() => {
      phone.stop();
      close();
    });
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

    // The sandbox is closed by now and no port is given, so the entry has to come from the memory
    // of the first phone.
    const restarted = startPhone({ ...app, edition: 'pelno', memory: phone.memory });
    await restarted.see(DIARY_ENTRY);
    restarted.stop();
  },

  'a phone that cannot cast starts': async (app) => {
    const phone = startPhone({ ...app, edition: 'pelno', lacks: /^RNGC/ });
    await phone.see('Log In');
    phone.stop();
  },
};

/**
 * The names are keys, and a later source replaces an earlier one, so a tour row must not share its
 * name with a journey.
 */
export const tasks: Record<string, Task> = {
  ...journeys,
  ...firstFrameTasks,
  ...Object.fromEntries(tour.map((row) => [row.name, openEntry(row)])),
};
