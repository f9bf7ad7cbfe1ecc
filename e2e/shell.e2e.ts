/*
 * Browser tests of the frame around the screens: staying signed in, unreadable storage, the error
 * screen, deep links, going back, code that fails to load, and casting. Most tests open a screen
 * by name through `app`, act on `page`, and then judge by the selected tab or by what is in sight.
 * `sandbox` stands in for the services: rules change its answers, and its log of requests tells
 * what the app asked for. The sign-in check switches tabs itself, so a test looks at the selected
 * tab first and at the sign-in after it.
 */
import { expect, type Page } from '@playwright/test';
import { button, press, tab } from './support/controls';
import { test } from './support/fixtures';
import { addressOf } from './support/page';

/**
 * Playwright refuses a locator that fits several elements, so where the name occurs more than once
 * the last in document order counts.
 */
const expectTab = (page: Page, name: string) => expect(tab(page, name).last()).toHaveAttribute('aria-selected', 'true');
/** One of its own tabs, also while the guide's bubble lies over the page. */
const challenges = (page: Page) => page.locator('[role=tab]', { hasText: 'Completed' });
const goBackButton = (page: Page) => button(page, 'Go back');

/**
 * Opens Challenges and waits for a tab found inside it. This leaves another tab selected than
 * before.
 */
async function expectSignedIn(page: Page) {
  await tab(page, 'Challenges').last().click();
  await expect(challenges(page)).toBeVisible();
}

test('a reload keeps the member signed in, also when the services cannot be reached', async ({
  app,
  page,
  sandbox,
}) => {
  await app.open('casting');
  await page.reload();
  await expectTab(page, 'My training');
  await expectSignedIn(page);

  // The pattern fits all paths, and the high count keeps the rule from being used up during the
  // two starts that follow.
  await sandbox.rule({ path: '.*', drop: true, times: 1000 });
  // A change after `#` alone would stay in the same document. The query makes it a different
  // address, so the app starts anew.
  await page.goto(`${addressOf(sandbox.port, 'pelno')}?again#pelno://challenges`);
  await expect(challenges(page)).toBeVisible();
  // Earlier, successful loads are still in the log, so the newest one is what counts.
  await expect.poll(async () => (await sandbox.requests('GET .*user/me$')).at(-1)?.status).not.toBe(200);

  await page.reload();
  await expect(page.locator('[role=tab]', { hasText: 'Challenges' })).toBeAttached();
});

test('3 MB in a slice that the device cannot read cost that slice alone', async ({ app, page }) => {
  // Read past `getItem`, which is about to fail.
  const saved = () => page.evaluate(() => localStorage['root/training']?.length ?? 0);
  await app.open('casting');
  await expect.poll(saved).toBeGreaterThan(0);

  // Init scripts run before the page's own code at every load, so the app never gets to read with
  // the real `getItem`. The text planted below is 3,000,012 characters long and throws; slices up
  // to 2,000,000 are returned as usual.
  await page.addInitScript(() => {
    const read = Storage.prototype.getItem;
    Storage.prototype.getItem = function (key) {
      const text = read.call(this, key);
      if (text && text.length > 2e6) throw new Error('Row too big');
      return text;
    };
    // `sessionStorage` outlives a reload in the same tab. Without this mark the last reload would
    // plant the large slice again.
    if (sessionStorage.getItem('grown')) return;
    sessionStorage.setItem('grown', 'true');
    localStorage.setItem('root/training', JSON.stringify({ diary: 'x'.repeat(3e6) }));
  });
  await page.reload();
  await expectTab(page, 'My training');
  expect(await page.evaluate('JSON.stringify(reports)')).toContain('Row too big');
  await expectSignedIn(page);

  // The next start finds a slice that can be read again.
  await expect.poll(saved).toBeLessThan(2e6);
  // Reloading before the large text was overwritten would only repeat the failure, hence the wait
  // above.
  await page.reload();
  await expectTab(page, 'My training');
  expect(await page.evaluate('JSON.stringify(reports)')).not.toContain('Row too big');
});

test('an app that throws shows the error screen, and goes on signed in or signs out', async ({ app, page, faults }) => {
  const breakApp = async () => {
    await app.open('throwing-app');
    await press(page, 'Break the app', 'Show error info');
    await expect(page.getByText('Thrown on purpose')).toBeVisible();
    // `splice(0)` returns the collected faults and empties the shared array in place, so the
    // second call can again expect exactly one.
    expect(faults.splice(0)).toEqual([expect.stringContaining('Thrown on purpose')]);
  };

  await breakApp();
  await press(page, 'OK');
  await expectTab(page, 'My training');
  await expectSignedIn(page);

  await breakApp();
  await press(page, 'Log out');
  await expect(button(page, 'Log In')).toBeVisible();
  await expect(page.getByRole('tablist')).toBeHidden();
});

test('a deep link opens its tab, and a malformed one does nothing', async ({ app, page, sandbox }) => {
  const follow = (link: string) => page.goto(`${addressOf(sandbox.port, 'pelno')}?os=android#${link}`);
  await app.open('casting');
  await follow('pelno://discover');
  await expectTab(page, 'Discover');

  // In turn: no target, a broken percent sequence that `decodeURIComponent` throws on, an unknown
  // name, the scheme of another edition, and parts too many.
  for (const link of ['pelno://', 'pelno://%E0%A4%A', 'pelno://nowhere', 'marvo://social', 'pelno://social/1/2']) {
    await follow(link);
    // Discover is selected already, so the tab check alone could pass before the app had looked at
    // the link. The vanished `#` shows that it has.
    await expect(page).not.toHaveURL(/#/);
    await expectTab(page, 'Discover');
  }

  // Leaving the document makes the next link meet a fresh start instead of a running app.
  await page.goto('about:blank');
  await follow('pelno://challenges');
  await expectTab(page, 'Challenges');
});

for (const [edition, entry, shown] of [
  ['fendra', 'my-gym', (page: Page) => page.frameLocator('iframe').getByText('Welcome, Alex.')],
  ['pelno', 'casting', (page: Page) => page.getByText('Quick connect')],
] as const) {
  test(`${edition}'s link to the member's pages opens them, or else the profile menu`, async ({
    app,
    page,
    sandbox,
  }) => {
    await app.open(entry);
    await page.goto(`${addressOf(sandbox.port, edition)}?os=android#${edition}://mypage`);
    await expect(shown(page).first()).toBeVisible();
  });
}

test("the member's pages keep what was typed when the member comes back from their bank's app", async ({
  app,
  page,
}) => {
  await app.open('chain-member-pages');
  const body = page.frameLocator('iframe').locator('body');
  await body.getByText('Welcome, Alex.').waitFor();
  // The mark stands for typed text: a frame that loads again gets a new body without it.
  await body.evaluate((element) => element.setAttribute('data-typed', 'yes'));
  // Listening starts before the return, so the reply cannot be missed. Awaiting it keeps the last
  // check from passing before the app has reacted.
  const gyms = page.waitForResponse((reply) => !!reply.request().postData()?.includes('CentersQuery'));
  await app.comeBack();
  await gyms;
  await expect(body).toHaveAttribute('data-typed', 'yes');
});

for (const [control, back] of [
  ['Escape', (page: Page) => page.keyboard.press('Escape')],
  ["The browser's back button", (page: Page) => page.evaluate(() => history.back())],
] as const) {
  test(`${control} closes only what is on top`, async ({ app, page }) => {
    await app.open('casting');
    const cast = button(page, 'Cast to a screen');
    await cast.click();
    await expect(page.getByRole('alertdialog')).toBeVisible();
    await back(page);
    await expect(page.getByRole('alertdialog')).toBeHidden();
    // The first step back must spare what lay under the dialog; closing both at once would fail
    // here.
    await expect(cast).toBeVisible();
    await back(page);
    await expectTab(page, 'My training');

    await app.open('news-item');
    await back(page);
    await expect(goBackButton(page)).toBeHidden();
    await expectTab(page, 'Social');

    await app.open('markdown-lightbox');
    await expect(page.getByRole('dialog')).toBeVisible();
    await back(page);
    await expect(page.getByRole('dialog')).toBeHidden();
    await expectTab(page, 'Home');
  });
}

test('a screen whose code does not arrive offers a retry', async ({ page, app }) => {
  await page.route('**/LoginRequiredScene-*.js', (route) => route.abort());
  await app.open('login-required');
  await expect(page.getByText('This page did not load')).toBeVisible();

  // Lifted before the retry, which would otherwise be aborted like the first attempt.
  await page.unrouteAll();
  await press(page, 'Retry', 'Log in');
  await expect(page.getByRole('tablist')).toBeHidden();
});

test('the casting bar comes and goes with the session', async ({ app, page }) => {
  await app.open('casting');
  const cast = button(page, 'Cast to a screen');
  await cast.click();
  await app.answerAlert('Cast to a screen', 'Living room TV');
  await expect(page.getByText('Casting to Living room TV')).toBeVisible();
  // By now more than one button may carry this name, and a click needs a single match.
  await cast.first().click();
  await app.answerAlert('Cast to a screen', 'Stop casting');
  await expect(page.getByText('Casting to')).toBeHidden();
});

test('an identifier of no edition only says so', async ({ page, sandbox }) => {
  await page.goto(addressOf(sandbox.port, 'nobody'));
  await expect(page.getByText('"com.nobody.example" belongs to no edition')).toBeVisible();
});
