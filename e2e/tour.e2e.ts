import { expect } from '@playwright/test';
import { tourByArea } from '@tour/entries';
import { expectAccessible } from './support/accessibility';
import { test } from './support/fixtures';

const entries = Object.entries(tourByArea).flatMap(([area, rows]) => rows.map((row) => ({ area, ...row })));

for (const { area, name, shows, byLabel } of entries) {
  test(`${name} opens, and is accessible`, { tag: `@${area}` }, async ({ app, page, sandbox }) => {
    await app.open(name);
    const proof = byLabel ? page.getByLabel(shows) : page.getByText(shows);
    await expect(proof.filter({ visible: true }).first()).toBeVisible();
    // A websocket opens with 101.
    const refused = async () => (await sandbox.requests()).filter(({ status }) => status !== 200 && status !== 101);
    await expect.poll(refused).toEqual([]);
    await expectAccessible(page);
  });
}
