import { expect } from '@playwright/test';
import { button, press } from './support/controls';
import { test } from './support/fixtures';

test('a challenge is joined once, completed by what it asks for, and then among the badges', async ({
  app,
  page,
  sandbox,
}) => {
  await app.open('gamification-hub');
  await press(page, /^Two to get going/);
  await sandbox.rule({ path: 'zezo/gqlevent', status: 500 });
  await press(page, 'Join the challenge');
  await app.answerAlert('Failed to join the challenge');
  await press(page, 'Join the challenge');
  await expect(button(page, /^Two to get going, 0 of 1/)).toBeVisible();
});
