import { expect, type Page } from '@playwright/test';
import { button, dragOnto, press } from './support/controls';
import { test } from './support/fixtures';

/** How far down each card stands, by the first words of its name. */
const heightOf = async (page: Page, name: RegExp) => (await button(page, name).boundingBox())?.y ?? Number.NaN;

test('a member brings a card to the top, which a refused save does not undo', async ({ app, page, sandbox }) => {
  await app.open('statistics-torvane');
  await expect(button(page, /^Minutes trained/)).toBeVisible();
  await press(page, 'Customize', 'Show Weight');
  await dragOnto(page, button(page, 'Weight'), button(page, 'Minutes trained'));
  await press(page, 'Hide Form');

  await sandbox.rule({ path: 'user/me/preferences', status: 500 });
  await press(page, 'Save');
  await app.answerAlert('Something went wrong when the values were saved.');
  await expect(button(page, 'Show Form')).toBeVisible();
  await press(page, 'Save');
  await expect(button(page, 'Save')).toBeHidden();

  for (const round of ['at once', 'after a reload']) {
    if (round === 'after a reload') await app.open('statistics-torvane');
    await expect(button(page, /^Weight, /)).toBeVisible();
    expect(await heightOf(page, /^Weight, /), round).toBeLessThan(await heightOf(page, /^Minutes trained/));
    await expect(button(page, /^Form, /)).toBeHidden();
  }
});
