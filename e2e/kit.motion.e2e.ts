/*
 * Checks what only goes wrong while things move, so motion is allowed before each test opens a
 * page. The tests wait for the end of a movement: something fully in view, focused, or gone from
 * the page.
 */
import { expect } from '@playwright/test';
import { button, field, press } from './support/controls';
import { test } from './support/fixtures';

test.beforeEach(({ app }) => app.allowMotion());

test('a sheet slides all the way in, and is gone once a row is chosen', async ({ app, page }) => {
  await app.open('training-empty');
  await press(page, 'Add to diary');
  // A ratio of 1 asks for the whole button, so a sheet that stops halfway fails.
  await expect(button(page, 'Cancel')).toBeInViewport({ ratio: 1 });
  await button(page, 'Log workout').last().press('Enter');
  await expect(field(page, 'Search')).toBeVisible();
  await expect(page.getByTestId('backdrop')).toHaveCount(0);
});

test('a field that a sheet has led to takes what is typed, also on a slow phone', async ({ app, page }) => {
  const weight = field(page, 'Weight (kg)');
  await app.open('diary-weight');
  await press(page, 'More actions', 'Edit');
  await expect(weight).toBeFocused();

  const phone = await page.context().newCDPSession(page);
  // Makes the processor ten times slower through the browser's debugging protocol, so that the
  // sheet's closing and the focus of the field overlap for longer.
  await phone.send('Emulation.setCPUThrottlingRate', { rate: 10 });
  await app.open('training-empty');
  await press(page, 'Add to diary', 'Weight');
  await expect(weight).toBeFocused();
});

test('a deleted post shrinks away and leaves nothing behind', async ({ app, page }) => {
  await app.open('group-feed');
  const post = page.getByRole('article').filter({ hasText: 'Welcome to all' });
  await press(post, 'More actions');
  await button(page, 'Delete').press('Enter');
  await expect(post).toHaveCount(0);
});

test("the onboarding's next page slides into view", async ({ app, page }) => {
  await app.open('onboarding');
  await button(page, 'Next').press('Enter');
  await expect(field(page, 'Code')).toBeInViewport({ ratio: 1 });
});
