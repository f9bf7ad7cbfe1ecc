/*
 * Follows a member's dealings with the gym: changing the home gym, having receipts sent, and
 * queueing for a class. Each test goes through the dialogs as the member does, then looks at the
 * page behind them, or at the request that the sandbox received, to see that the answer took
 * effect.
 */
import { expect } from '@playwright/test';
import { button, field, idleButton, press } from './support/controls';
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
  // A working button still counts as enabled, so `idleButton` is what waits for the refused
  // request to end. The same choice can then be sent again.
  await expect(idleButton(page, 'Select')).toBeEnabled();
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
  // `last()` takes the button of the form on top, since the one that opened it has the same name.
  await expect(button(page, 'Send receipts').last()).toBeDisabled();
  await address.fill('accounts@example.com');
  await press(page, 'Send receipts', 'OK');
  await expect(page.getByRole('heading', { name: 'Your receipts' })).toBeVisible();
  const [sent] = await sandbox.requests('POST .*zdm/receipts');
  // The body is compared as one string, so the order of the fields counts too, and "@" has to
  // arrive as %40.
  expect(sent?.body).toBe('from_date=2026-04-20&to_date=2026-05-20&email=accounts%40example.com');
});

test('a member lines up for a class at another gym, sees it in the list, and gives the place up', async ({
  app,
  page,
}) => {
  await app.open('studio-classes');
  await press(page, 'Filter', /^Gym/, 'Clear');
  for (const gym of ['Ekudden', 'Fyrkajen']) await page.getByRole('checkbox', { name: gym }).click();
  await press(page, 'Back', 'Done');
  // Two gyms are ticked, yet they count as one filter.
  await expect(button(page, 'Filter, 1')).toBeVisible();

  // Looked up anew at each use, so the same row can be checked before and after queueing, although
  // its text changes.
  const row = button(page, /, 17:30, .*Ekudden/);
  await expect(row).toContainText('Take the first spot in the queue');
  await row.click();
  await press(page, 'Line up');
  await expect(page.getByRole('dialog', { name: 'You have been queued' })).toContainText('Queue position 1');
  await press(page, 'OK', 'Back');
  await expect(row).toContainText('Queue position 1');

  await row.click();
  await press(page, 'Cancel');
  await app.answerAlert('Are you sure you want to cancel this workout?', 'Yes');
  await expect(page.getByRole('dialog', { name: 'Cancelled' })).toContainText('Ekudden');
  await press(page, 'OK');
  await expect(button(page, 'Line up')).toBeVisible();
});

test('a member without a home gym chooses one to see its classes', async ({ app, page, sandbox }) => {
  // Has to stand before the page opens, and serves up to nine requests, so that asking again does
  // not bring a home gym back.
  await sandbox.rule({ path: 'zdm/member', body: { result: { memberNumber: 7, homeGym: null } }, times: 9 });
  await app.open('studio-classes');
  await press(page, 'Choose a gym', /^Gym/);
  await page.getByRole('checkbox', { name: 'Ekudden' }).click();
  await press(page, 'Back', 'Done');
  await expect(button(page, /, 17:30, .*Ekudden/)).toBeVisible();
});
