/*
 * Follows the ways that lead to a challenge: a code, the campaign's card, the list, a menu, and
 * the web page in an iframe where one is created. Several tests check that something is absent,
 * and they first wait for something that must be present, since an absence also holds while a page
 * is still loading. The tests on tokens let them expire between opening the app and pressing the
 * button, so that the press itself has to cope.
 */
import { expect } from '@playwright/test';
import { button, field, press, tab } from './support/controls';
import { test } from './support/fixtures';

test('a code puts the company challenge on the overview, and its page names the team', async ({ app, page }) => {
  await app.open('training-empty');
  await press(page, 'My profile');
  await field(page, 'Code').fill('TEAM');
  await press(page, 'Send');
  await app.answerAlert(/Step into spring/);
  await press(page, 'Close');
  // The label must be matched in full, from the name to the days, while the position may be any
  // number.
  await press(page, /^Step into spring, Your position: \d+ of 51, 17 of 42 days$/);
  await expect(page.getByText('Early Birds').first()).toBeVisible();
});

test("the campaign's card leads to the campaign, and stays away once it is closed", async ({ app, page }) => {
  await app.open('training');
  await press(page, /^Six weeks of sweat/);
  await expect(button(page, 'Join challenge')).toBeVisible();
  await press(page, 'Back', 'Close');
  await expect(button(page, /^Six weeks of sweat/)).toHaveCount(0);
  await expect(button(page, /^Across Europe, /)).toBeVisible();
});

// The same steps run from an empty list and from the hub, and the new challenge has to appear in
// both without a reload by the test.
for (const list of ['challenges-empty', 'challenges-hub']) {
  test(`a challenge that was made on the web page stands in the list of ${list}`, async ({ app, page }) => {
    await app.open(list);
    await press(page, /^create challenge$/i);
    const form = page.frameLocator('iframe');
    await form.getByLabel('Name').fill('Stairs & more stairs');
    await form.getByRole('button', { name: 'Create' }).click();
    await expect(button(page, 'Stairs & more stairs')).toBeVisible();
    await expect(page.getByRole('heading', { name: 'Up for a challenge?' })).toBeVisible();
  });
}

test('the page that creates a challenge opens with a token that has not run out', async ({ app, page, sandbox }) => {
  await app.open('challenges-empty');
  await expect(button(page, /^create challenge$/i).last()).toBeVisible();
  // Only now, with the button on show, so that opening the app doesn't use up the expiry.
  await sandbox.expireTokens();
  await press(page, /^create challenge$/i);
  await expect(page.frameLocator('iframe').getByLabel('Name')).toBeVisible();
});

test('the page that creates a challenge needs no profile, but a token that has not run out', async ({
  app,
  page,
  sandbox,
}) => {
  await app.open('challenges-hub');
  await expect(button(page, /^create challenge$/i)).toBeVisible();
  await sandbox.expireTokens();
  // Fails for the whole test: the form has to open although the profile can't be loaded.
  await page.route(/user\/me(\/profile)?\?/, (route) => route.fulfill({ status: 500 }));
  // Kept in a constant, so that unroute below lifts exactly this block and leaves the one on the
  // profile in place.
  const challenges = /me\/challenge\?/;
  await page.route(challenges, (route) => route.fulfill({ status: 500 }));
  await press(page, /^create challenge$/i);
  await expect(button(page, 'Retry')).toBeVisible();
  await page.unroute(challenges);
  await press(page, 'Retry');
  await expect(page.frameLocator('iframe').getByLabel('Name')).toBeVisible();
});

test("Marvo's menu leads to the challenges, and back", async ({ app, page }) => {
  await app.open('menu-marvo');
  await press(page, 'Challenges');
  await press(page, 'OK');
  await expect(button(page, 'A little every day')).toBeVisible();
  await expect(button(page, 'My profile')).toHaveCount(0);
  await expect(button(page, /^Six weeks of sweat/)).toHaveCount(0);
  await press(page, 'Back');
  await expect(field(page, 'Code')).toBeVisible();
});

test("the system's Back closes the guide's bubble, and not the tab beneath it", async ({ app, page }) => {
  await app.open('training');
  await tab(page, 'Challenges').click();
  await expect(button(page, 'OK')).toBeVisible();
  // The first Back may close the bubble only. The tab must still be selected afterwards.
  await page.goBack();
  await expect(button(page, 'OK')).toHaveCount(0);
  await expect(tab(page, 'Challenges')).toHaveAttribute('aria-selected', 'true');
});
