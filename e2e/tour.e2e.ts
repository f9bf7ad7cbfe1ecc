import { expect } from '@playwright/test';
import { tour } from '@tour/entries';
import { expectAccessible } from './support/accessibility';
import { test } from './support/fixtures';

for (const { name, shows, byLabel } of tour) {
  test(`${name} opens, and is accessible`, async ({ app, page, sandbox }) => {
    await app.open(name);
    const proof = byLabel ? page.getByLabel(shows) : page.getByText(shows);
    await expect(proof.filter({ visible: true }).first()).toBeVisible();
    // A websocket opens with 101.
    const refused = async () => (await sandbox.requests()).filter(({ status }) => status !== 200 && status !== 101);
    await expect.poll(refused).toEqual([]);
    await expectAccessible(page);
  });
}
