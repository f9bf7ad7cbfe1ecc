/*
 * The body scan is tested with its animations on: switching between analyses, the explanations,
 * and the values that a press on the history uncovers. Both tests wait for the settled state
 * rather than for a fixed time.
 */
import { expect } from '@playwright/test';
import { button, press } from './support/controls';
import { test } from './support/fixtures';

test('a scan turns to the chosen analysis, explains itself, and leads to its entry', async ({ app, page }) => {
  await app.allowMotion();
  await app.open('body-scan');
  // Copies inside an aria-hidden part are left out, so only the figure offered to screen readers
  // counts.
  const trunk = (mass: string) =>
    page.getByText(mass, { exact: true }).and(page.locator(':not([aria-hidden="true"] *)'));
  await expect(trunk('23.22 kg')).toBeVisible();
  // The choice changes again without waiting for the turn to end. The last one, fat, must win: 8.4
  // kg appears and 23.22 kg is gone.
  for (const name of ['Fat analysis', 'Lean analysis', 'Fat analysis']) {
    await page.getByRole('radio', { name }).press('Space');
  }
  await expect(trunk('8.4 kg')).toBeVisible();
  await expect(trunk('23.22 kg')).toHaveCount(0);

  await press(page, 'About Visceral fat level');
  await expect(page.getByRole('dialog')).toContainText('A level below 10');
  await press(page.getByRole('dialog'), 'OK');
  await press(page, 'Show more');
  await expect(page.getByText('Skeletal muscle mass', { exact: true })).toBeVisible();
});

test('a press on a scan of the history shows its three values, and another hides them', async ({ app, page }) => {
  await app.open('body-scan');
  const first = button(page, /^16 June 2025, Weight \(kg\) 73\.4/);
  const weight = page.getByText('73.4', { exact: true });
  await first.press('Enter');
  await expect(weight).toHaveCSS('opacity', '1');
  await first.press('Enter');
  await expect(weight.locator('..')).toHaveCSS('opacity', '0');
});
