import { expect } from '@playwright/test';
import { tour } from '@tour/entries';
import { test } from './support/fixtures';

for (const { name, shows } of tour) {
  test(`the tour opens ${name}`, async ({ app, page, sandbox }) => {
    await app.open(name);
    await expect(page.getByText(shows).filter({ visible: true }).first()).toBeVisible();
    await expect.poll(async () => (await sandbox.requests()).filter(({ status }) => status !== 200)).toEqual([]);
  });
}
