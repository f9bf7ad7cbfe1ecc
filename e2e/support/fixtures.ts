import { test as base, expect, type Page } from '@playwright/test';
import { SandboxClient } from '@test/SandboxClient';
import type { EditionId } from '@/config/editions';
import { startSandbox } from '../../sandbox/server';
import { site } from '../../scripts/support/site';
import { press } from './controls';
import { addressOf, openTourEntry, watchForFaults } from './page';
import { NOON, shiftDate } from './today';

type Os = 'ios' | 'android';

export class App {
  private readonly page: Page;
  private readonly port: number;
  private hasClock = false;

  constructor(page: Page, port: number) {
    this.page = page;
    this.port = port;
  }

  private async setDate(): Promise<void> {
    if (!this.hasClock) await this.page.addInitScript(shiftDate, Date.parse(NOON) - Date.now());
    this.hasClock = true;
  }

  /** For a test that winds `page.clock` on, or needs another day. Call it before the app starts. */
  async installClock(time = new Date(NOON)): Promise<void> {
    this.hasClock = true;
    await this.page.clock.install({ time });
  }

  /** The member leaves the app, and comes back. */
  async comeBack(meanwhile = async () => {}): Promise<void> {
    await this.page.evaluate(() => window.dispatchEvent(new Event('pagehide')));
    await meanwhile();
    await this.page.evaluate(() => document.dispatchEvent(new Event('visibilitychange')));
  }

  /** The same, days later. Needs `installClock`. */
  stayAway(days: number): Promise<void> {
    return this.comeBack(() => this.page.clock.fastForward(days * 24 * 60 * 60_000));
  }

  /** Starts an edition as a member does, with whatever its storage holds. */
  async start(edition: EditionId = 'pelno', os: Os = 'android'): Promise<void> {
    await this.setDate();
    await this.page.goto(`${addressOf(this.port, edition)}?os=${os}`);
  }

  /** Opens an entry of the tour, in its own edition unless another is named. */
  async open(name: string, { edition, os, text }: { edition?: EditionId; os?: Os; text?: number } = {}): Promise<void> {
    const entry = site.screens.find((screen) => screen.name === name);
    if (!entry) throw new Error(`The tour has no entry "${name}"`);
    await this.setDate();
    await openTourEntry(this.page, this.port, name, edition ?? entry.edition, os, text);
  }

  /** Tests run with reduced motion. One that turns it on presses whatever moves by keyboard, which cannot miss. */
  async allowMotion(): Promise<void> {
    await this.page.emulateMedia({ reducedMotion: 'no-preference' });
  }

  /** Expects an alert with this text, and presses one of its buttons. */
  async answerAlert(text: string | RegExp, button: string | RegExp = /^ok$/i): Promise<void> {
    const alert = this.page.getByRole('alertdialog').last();
    await expect(alert).toContainText(text);
    await press(alert, button);
  }
}

export interface Phone {
  app: App;
  page: Page;
}

interface Fixtures {
  sandbox: SandboxClient;
  app: App;
  /** A second phone, with nobody signed in. */
  other: Phone;
  /** Must be empty when the test ends. A test that provokes one checks it and takes it out. */
  faults: string[];
}

export const test = base.extend<Fixtures>({
  // biome-ignore lint/correctness/noEmptyPattern: Playwright reads a fixture's needs from this pattern.
  sandbox: async ({}, use) => {
    const sandbox = await startSandbox({ site });
    const client = new SandboxClient(sandbox.port);
    await client.reset(NOON);
    await use(client);
    sandbox.close();
  },
  app: ({ page, sandbox }, use) => use(new App(page, sandbox.port)),
  other: async ({ browser, sandbox }, use) => {
    const page = await browser.newPage({ reducedMotion: 'reduce', viewport: { width: 390, height: 844 } });
    await use({ app: new App(page, sandbox.port), page });
    await page.close();
  },
  faults: [
    async ({ page }, use) => {
      const faults = await watchForFaults(page);
      await use(faults);
      expect(faults).toEqual([]);
    },
    { auto: true },
  ],
});
