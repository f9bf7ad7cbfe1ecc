/*
 * Drives the app in a browser against a sandbox service, and checks news lists, articles, a store
 * tab, a group for subscribers, a video and a booking page. A test opens a named entry with
 * `app.open`, works through the control helpers and asserts on what the page then shows. Where a
 * request has to fail or wait, `sandbox.rule` is called before the step that sends it, as a rule
 * can't change an answer that has already come.
 */
import { expect } from '@playwright/test';
import { button, press, tab } from './support/controls';
import { test } from './support/fixtures';
import { switchTo } from './support/signIn';

for (const [entry, newest] of [
  ['gym-home', 'The new strength floor is open'],
  ['home-marvo', 'Your centre is run by people like you'],
  ['home-brekko', 'How are you, really'],
  ['home-ostavo', 'Nine dinners that are ready in twenty minutes'],
] as const) {
  test(`${entry}: the first tab opens on news, at the second try`, async ({ app, page, sandbox }) => {
    // Set before the app opens, so that the first request for news is the one to be dropped. No
    // `times` is given, and the request behind Retry gets through.
    await sandbox.rule({ path: 'v3/newsitem', drop: true });
    await app.open(entry);
    // This also passes while nothing is drawn yet. The press on Retry is what proves that the
    // failure was shown.
    await expect(page.getByText('News from your gym').or(page.getByText('our news'))).toBeHidden();
    await press(page, 'Retry');
    await button(page, new RegExp(`^${newest}`)).click();
    await expect(page.getByRole('heading', { name: newest }).last()).toBeVisible();
  });
}

test('the news of the last visit are there before the service has answered', async ({ app, page, sandbox }) => {
  await app.open('home-marvo');
  const newest = button(page, /^Your centre is run by people like you/);
  await expect(newest).toBeVisible();
  // The store is saved once the member pauses.
  await expect
    .poll(() => page.evaluate(() => JSON.stringify({ ...localStorage })))
    .toContain('Your centre is run by people like you');
  // A minute's wait on up to nine requests for news means that an item which shows soon after the
  // start has come from storage. Without the poll above, the restart could come before the save.
  await sandbox.rule({ path: 'v3/newsitem', delayMs: 60_000, times: 9 });
  await app.start('marvo');
  await expect(newest).toBeVisible();
});

test('the front page scrolls from its picture too', async ({ app, page }) => {
  await app.open('gym-home');
  const heading = page.getByRole('heading', { name: 'News' });
  await expect(button(page, /^The new strength floor/)).toBeVisible();
  // The wheel turns wherever the pointer is, so the pointer has to rest on this heading first.
  // `force` moves it there even if another element lies on top.
  await page.getByRole('heading', { name: 'Welcome to Sorvik' }).hover({ force: true });
  await page.mouse.wheel(0, 600);
  await expect(heading).not.toBeInViewport();
});

test('articles are read, go on page by page, and start over at a refresh', async ({ app, page, sandbox }) => {
  await app.open('articles');
  const articles = button(page, / 2026, \d\d:\d\d$/);
  await articles.first().click();
  await expect(page.getByText('Set a clock to ten minutes.').last()).toBeVisible();
  await press(page, 'Back');

  const more = button(page, 'Load more');
  await more.scrollIntoViewIfNeeded();
  // The first page of articles is in by now, so the failure hits the request for the next one.
  await sandbox.rule({ path: 'v3/newsitem', status: 500 });
  await more.click();
  await press(page, 'Retry');
  await button(page, /^Join the live hour/).scrollIntoViewIfNeeded();
  await expect(more).toBeHidden();

  await button(page, 'Refresh').press('Enter');
  // The button is back and the later article is gone, so the list holds its first page again.
  await expect(more).toBeAttached();
  await expect(button(page, /^Join the live hour/)).toBeHidden();
});

test('what a news item is about opens, unless its kind is unknown', async ({ app, page }) => {
  await app.open('news-unknown-kind');
  await expect(page.getByText('Thursday tempo')).toBeVisible();
  await expect(button(page, /Thursday tempo/)).toBeHidden();
  await press(page, 'Morning runners, Social group');
  await expect(page.getByText('Easy miles before work')).toBeVisible();
});

test('"Recipes" opens that tab of the store, also when another was left open', async ({ app, page }) => {
  await app.open('home-ostavo');
  const recipes = page.getByRole('tab', { name: 'Knowledge', selected: true });
  await press(page, 'Recipes');
  await expect(recipes).toBeVisible();
  // Leaves another tab of the store open, which the second press on "Recipes" has to change. The
  // locator is looked up anew at each check.
  await tab(page, 'Workouts').click();
  await tab(page, 'Home').click();
  await press(page, 'Recipes');
  await expect(recipes).toBeVisible();
  await tab(page, 'Home').click();
  await press(page, 'Go to workout');
  await expect(page.getByRole('tab', { name: 'My training', selected: true })).toBeVisible();
});

test('Ostavo keeps its news and its group for subscribers', async ({ app, page }) => {
  await app.open('home-ostavo');
  await switchTo(app, page, 'tomas@example.com');
  await button(page, /^Nine dinners/).click();
  await app.answerAlert('only available to subscribers');
  await tab(page, 'Social').click();
  await expect(page.getByText('only available to subscribers')).toBeVisible();
});

test("Kovanta's header leads to a video for those who are new", async ({ app, page }) => {
  await app.open('home-kovanta');
  // In its middle, well above the words.
  await page.mouse.click(200, 110);
  await press(page, 'Play video');
  await expect(page.locator('video')).toBeVisible();
});

test("Sorvik's members book on the gym's own page", async ({ app, page }) => {
  await app.open('gym-home');
  await press(page, 'Book');
  await expect(page.frameLocator('iframe').getByText('three places left')).toBeVisible();
  await press(page, 'Back');
  await expect(button(page, 'Book')).toBeVisible();
});
