/*
 * Keeps screens open while the day, the phone's language or the data changes around them, and
 * checks that they follow. Changes come through the `app` fixture, the page's clock or a browser
 * event; results are read from the screen or from the sandbox's log of requests. Tests that move
 * the clock install it before opening a screen, so that the app's dates and timers run on it from
 * the start.
 */
import { expect, type Page } from '@playwright/test';
import { button, tab } from './support/controls';
import { test } from './support/fixtures';

for (const [name, before, later] of [
  ['notifications', '24 minutes ago', 'a day ago'],
  ['messages', '16:45', 'Tue'],
  ['challenge-joined', '46 of 366 days', '47 of 366 days'],
  ['statistic-steps', '13 May - 20 May', '14 May - 21 May'],
] as const) {
  test(`${name}: what reads "${before}" reads "${later}" when the app comes back a day later`, async ({
    app,
    page,
  }) => {
    await app.installClock();
    await app.open(name);
    await expect(page.getByText(before, { exact: true })).toBeVisible();
    await app.stayAway(1);
    await expect(page.getByText(before, { exact: true })).toHaveCount(0);
    await expect(page.getByText(later, { exact: true }).first()).toBeVisible();
  });
}

for (const name of ['training', 'training-fendra']) {
  test(`${name} no longer has yesterday's plans among the upcoming ones once midnight has passed`, async ({
    app,
    page,
  }) => {
    await app.installClock();
    await app.open(name);
    const plans = button(page, /^Evening stretch/);
    // Without having seen a plan first, the count of zero below would prove nothing.
    await expect(plans.first()).toBeVisible();
    await page.clock.fastForward('13:00:00');
    await expect(plans).toHaveCount(0);
  });
}

/**
 * Changing the property notifies nobody, so the event is sent by hand. The property cannot be
 * redefined afterwards, so this works once per loaded page.
 */
const turnSwedish = (page: Page) =>
  page.evaluate(() => {
    Object.defineProperty(navigator, 'languages', { value: ['sv-SE'] });
    window.dispatchEvent(new Event('languagechange'));
  });

test("an open screen is in the phone's new language as a whole, and still open", async ({ app, page }) => {
  await app.open('challenge-joined');
  await expect(tab(page, 'Participants')).toBeVisible();
  await turnSwedish(page);
  await expect(tab(page, 'Deltagare')).toBeVisible();
  await expect(page.getByText('46 av 366 dagar')).toBeVisible();
  await expect(button(page, 'Tillbaka')).toBeVisible();
});

test("an open calendar names its days in the phone's new language", async ({ app, page }) => {
  await app.open('training');
  await expect(tab(page, 'Wednesday 20 May')).toBeVisible();
  await turnSwedish(page);
  await expect(tab(page, 'Onsdag 20 maj')).toBeVisible();
  await expect(button(page, /^Indoor cycling, lör 23 maj/)).toBeVisible();
});

// The closing `$` keeps similar paths apart: `v6/challenge/\\d+$` fits `v6/challenge/12` but not
// `v6/challenge/12/result`.
for (const [name, path] of [
  ['challenge-joined', 'v6/challenge/\\d+$'],
  ['program-challenge', 'v6/challenge/\\d+$'],
  ['challenge-toplist', 'v6/challenge/\\d+/result$'],
  ['statistic-weight', 'statistic/weight$'],
  ['statistics', 'statistic/training$'],
  ['diary-run', 'v6/workout/\\d+$'],
  ['messages', 'privatemessage/inbox$'],
  ['connections', 'v3/user/me$'],
] as const) {
  test(`${name} is asked for again when the app comes back`, async ({ app, sandbox }) => {
    const loads = async () => (await sandbox.requests(`GET .*${path}`)).length;
    await app.open(name);
    await expect.poll(loads).toBeGreaterThan(0);
    // A screen may load more than once while opening, so the return is measured against this count
    // and not against a fixed number.
    const before = await loads();
    await app.comeBack();
    await expect.poll(loads).toBeGreaterThan(before);
  });
}

test('an open challenge can be pulled to be asked for again', async ({ app, page, sandbox }) => {
  const loads = async () => (await sandbox.requests('GET .*v6/challenge/\\d+$')).length;
  await app.open('challenge-joined');
  // Exact counts, unlike above: one load for opening, and one more for the pull.
  await expect.poll(loads).toBe(1);
  await button(page, 'Refresh').press('Enter');
  await expect.poll(loads).toBe(2);
});
