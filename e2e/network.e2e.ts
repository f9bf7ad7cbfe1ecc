/*
 * A save is caught behind a token renewal that never answers, which shows that the app gives up by
 * itself and can save afterwards.
 */
import { expect } from '@playwright/test';
import { field, press } from './support/controls';
import { test } from './support/fixtures';

test('while the renewal of the token hangs, a save ends in an alert, keeps what was typed, and then works', async ({
  app,
  page,
  sandbox,
}) => {
  await app.installClock();
  await app.open('diary-edit-steps', { edition: 'pelno' });
  await field(page, 'Steps').fill('6100');
  await sandbox.expireTokens();
  const hanging = page.waitForRequest('**/oauth/token*');
  // A handler that does nothing leaves the request open, neither answered nor failed.
  await page.route('**/oauth/token*', () => {});

  await press(page, 'Save steps');
  await hanging;
  // The page's clock jumps 15 seconds, so the app's time limit passes without a real wait.
  await page.clock.fastForward(15_000);
  await app.answerAlert('Failed');
  await expect(field(page, 'Steps')).toHaveValue('6100');

  await page.unroute('**/oauth/token*');
  await press(page, 'Save steps');
  await expect(field(page, 'Steps')).toHaveCount(0);
  const saves = await sandbox.requests('POST .*v3/steps');
  expect(saves.filter(({ status }) => status === 200)).toHaveLength(1);
});
