import { test as base, type Page } from '@playwright/test';
import { SandboxClient } from '@test/SandboxClient';
import { startSandbox } from '../../sandbox/server';
import { testOptions } from '../../scripts/support/chromium';
import { site } from '../../scripts/support/site';
import { addressOf, watchForFaults } from '../support/page';
import { installClock } from './clock';
import { passTime, readScreen } from './inPage';
import { installNetwork, type Spoil } from './network';

/** `npm run soak` asks for the whole run. Otherwise it is the short one of `npm test`. */
export const isFullRun = process.env.SOAK === 'full';

/** Local time, for the sandbox and the browser alike. */
const NOW = '2026-03-04T10:00:00';

const LOOPBACK_ONLY = '--host-resolver-rules=MAP * ~NOTFOUND, EXCLUDE localhost, EXCLUDE *.localhost';

type Options = { spoil?: Spoil; os?: string };

export type Screen = ReturnType<typeof readScreen>;

/** The app in a page whose clock and network are ours. */
export class Rig {
  readonly page: Page;
  private readonly sandbox: SandboxClient;
  private readonly faults: string[];

  constructor(page: Page, sandbox: SandboxClient, faults: string[]) {
    this.page = page;
    this.sandbox = sandbox;
    this.faults = faults;
  }

  /** Opens an entry of the tour on fresh demo data and empty storage. */
  async open(screen: string, edition: string, { spoil, os = 'android' }: Options = {}) {
    await this.sandbox.reset(NOW);
    const query = new URLSearchParams({ screen, os, ...(spoil && { spoil: JSON.stringify(spoil) }) });
    await this.page.goto(`${addressOf(this.sandbox.port, edition)}?${query}`, { waitUntil: 'domcontentloaded' });
    await this.waitFor('html[data-tour]');
  }

  /** By way of an entry that asks for nothing and opens in any edition. */
  async openFirstTab(edition: string, options?: Options): Promise<void> {
    await this.open('casting', edition, options);
    await this.after(0);
    await this.page.keyboard.press('Escape');
  }

  async reload(): Promise<void> {
    await this.page.reload({ waitUntil: 'domcontentloaded' });
    await this.waitFor('#root [role]');
  }

  private async waitFor(selector: string): Promise<void> {
    await this.page.evaluate(async (selector) => {
      const giveUp = performance.now() + 30_000;
      while (!document.querySelector(selector)) {
        if (performance.now() > giveUp) throw new Error('The app did not start.');
        await window.soakClock.realFrame();
        if (window.soakNetwork.pending === 0) window.soakClock.runNext(Date.now());
      }
    }, selector);
  }

  spoil(spoil?: Spoil): Promise<void> {
    return this.page.evaluate((spoil) => void Object.assign(window.soakNetwork, { spoil, calls: [] }), spoil);
  }

  /** The replies to the screen's calls so far. */
  replies(): Promise<Record<string, unknown>> {
    return this.page.evaluate(() => window.soakNetwork.replies);
  }

  /** The screen as it is after so much of the app's time. */
  async after(ms: number): Promise<Screen> {
    return this.page.evaluate(`(${passTime})(${ms}).then(${readScreen})`);
  }

  /** What must never happen, whatever the member or the network does. Each is told once. */
  harmIn({ crashes, garbage }: Screen): string[] {
    return [...this.faults.splice(0), ...crashes, ...(garbage ? [`It shows "${garbage}"`] : [])];
  }
}

/** A worker keeps its sandbox and its page, whose compiled code makes a start of the app several times cheaper. */
export const test = base.extend<object, { rig: Rig }>({
  launchOptions: [testOptions(LOOPBACK_ONLY), { scope: 'worker' }],
  rig: [
    async ({ browser }, use) => {
      const sandbox = await startSandbox({ site });
      const page = await browser.newPage({
        viewport: { width: 390, height: 844 },
        locale: 'en-GB',
        reducedMotion: 'reduce',
        acceptDownloads: false,
        // Beside a gym of the demo, whose door opens only there.
        permissions: ['geolocation'],
        geolocation: { latitude: 59.325, longitude: 18.071 },
      });
      page.setDefaultTimeout(30_000);
      page.on('popup', (popup) => void popup.close());
      page.on('filechooser', (chooser) => void chooser.setFiles('src/resources/pelno/icon.png').catch(() => {}));
      await page.addInitScript(installClock, Date.parse(NOW));
      await page.addInitScript(installNetwork);
      await use(new Rig(page, new SandboxClient(sandbox.port), await watchForFaults(page)));
      await page.close();
      sandbox.close();
    },
    { scope: 'worker', timeout: 90_000 },
  ],
});
