import { test as base, expect, type Page } from '@playwright/test';
import { SandboxClient } from '@test/SandboxClient';
import { tourByArea } from '@tour/entries';
import { editions } from '@/config/editions';
import { startSandbox } from '../sandbox/server';
import { site } from '../scripts/support/site';
import { expectAccessible } from './support/accessibility';
import { openTourEntry, watchForFaults } from './support/page';
import { NOON, shiftDate } from './support/today';

interface Kept {
  page: Page;
  sandbox: SandboxClient;
  faults: string[];
}

/**
 * An entry is only opened and read. So a worker keeps its window and its address, for which Chromium keeps the app's
 * compiled code: half of the work. Each entry still finds empty storage and fresh demo data.
 */
const test = base.extend<Pick<Kept, 'sandbox'>, { kept: Kept }>({
  kept: [
    async ({ browser }, use) => {
      const server = await startSandbox({ site });
      const page = await browser.newPage({
        viewport: { width: 390, height: 844 },
        locale: 'en-GB',
        reducedMotion: 'reduce',
      });
      await page.addInitScript(() => {
        if (new URLSearchParams(location.search).has('screen')) {
          localStorage.clear();
          sessionStorage.clear();
        }
      });
      await use({ page, sandbox: new SandboxClient(server.port), faults: await watchForFaults(page) });
      await page.close();
      server.close();
    },
    { scope: 'worker' },
  ],
  page: async ({ kept: { page, sandbox, faults } }, use) => {
    await sandbox.reset(NOON);
    const shifted = await page.addInitScript(shiftDate, Date.parse(NOON) - Date.now());
    faults.length = 0;
    await use(page);
    expect(faults).toEqual([]);
    await shifted.dispose();
    // What the app still saves or asks for as it is left is no longer the next entry's.
    await page.goto('about:blank');
  },
  sandbox: ({ kept }, use) => use(kept.sandbox),
});

const entries = Object.entries(tourByArea).flatMap(([area, rows]) => rows.map((row) => ({ area, ...row })));
// Compiled code is kept for as long as an edition's entries follow one another.
const byEdition = editions.flatMap(({ id }) => entries.filter(({ edition }) => edition === id));

for (const { area, name, edition, shows, byLabel } of byEdition) {
  test(`${name} opens, and is accessible`, { tag: `@${area}` }, async ({ page, sandbox }) => {
    await openTourEntry(page, sandbox.port, name, edition);
    const proof = byLabel ? page.getByLabel(shows) : page.getByText(shows);
    await expect(proof.filter({ visible: true }).first()).toBeVisible();
    // A websocket opens with 101.
    const refused = async () => (await sandbox.requests()).filter(({ status }) => status !== 200 && status !== 101);
    await expect.poll(refused).toEqual([]);
    await expectAccessible(page);
  });
}
