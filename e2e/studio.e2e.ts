import { expect } from '@playwright/test';
import { button, field, press } from './support/controls';
import { test } from './support/fixtures';

test('a refused change of the home gym says so, and the old one stays until it works', async ({
  app,
  page,
  sandbox,
}) => {
  await app.open('studio-member');
  await press(page, 'Home gym, Fyrkajen');
  await field(page, 'Search for a gym').fill('björk');
  const change = async () => {
    await press(page, 'Select');
    await app.answerAlert('Do you want to make this your home gym?', 'Yes');
  };

  await sandbox.rule({ path: 'zdm/homegym', status: 400 });
  await change();
  await app.answerAlert('Failed to update home gym.');
  await expect(button(page, 'Select')).toBeEnabled();
  await change();
  await app.answerAlert('Your request to change home gym has been sent.');
  await expect(button(page, 'Select')).toBeHidden();

  await press(page, 'Back');
  await expect(button(page, 'Home gym, Björkhagen')).toBeVisible();
});

test("the studio's receipts of a period go to the address that the member types", async ({ app, page, sandbox }) => {
  await app.open('studio-receipts');
  await expect(page.getByText('Not paid')).toBeVisible();
  await press(page, 'Send receipts');
  const address = field(page, 'E-mail');
  await address.fill('accounts@');
  await expect(button(page, 'Send receipts').last()).toBeDisabled();
  await address.fill('accounts@example.com');
  await press(page, 'Send receipts', 'OK');
  await expect(page.getByRole('heading', { name: 'Your receipts' })).toBeVisible();
  const [sent] = await sandbox.requests('POST .*zdm/receipts');
  expect(sent?.body).toBe('from_date=2026-04-20&to_date=2026-05-20&email=accounts%40example.com');
});
