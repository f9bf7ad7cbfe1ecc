/*
 * Puts the app through hanging, failing and cut-off requests and through expired tokens, and
 * checks that it recovers without losing what the member sees or typed. Failures come from two
 * places: `sandbox` rules make the service answer badly, while Playwright routes hold or abort a
 * request in the browser, so that it does not reach the sandbox's log. Held routes are kept in
 * arrays and released later, which lets a test look at the app in between. `closeOvernight`
 * prepares the state that both renewal tests start from.
 */
import { expect, type Page, type Route } from '@playwright/test';
import type { SandboxClient } from '@test/SandboxClient';
import { button, field, press, tab } from './support/controls';
import { App, test } from './support/fixtures';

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
  // A handler that neither continues nor aborts leaves the request pending for good.
  await page.route('**/oauth/token*', () => {});

  await press(page, 'Save steps');
  await hanging;
  // Moved on only once the request is out, so that the time passes while the renewal is already
  // hanging.
  await page.clock.fastForward(15_000);
  await app.answerAlert('Failed');
  await expect(field(page, 'Steps')).toHaveValue('6100');

  await page.unroute('**/oauth/token*');
  await press(page, 'Save steps');
  // Another request may have renewed the token by then.
  await expect.poll(async () => (await sandbox.requests('POST .*v3/steps')).at(-1)?.status).toBe(200);
  await expect(field(page, 'Steps')).toHaveCount(0);
});

test('a page that could not be loaded comes when its tab is opened again', async ({ app, page, sandbox }) => {
  await app.open('training');
  // Meant for the first load alone: the second opening of the tab has to get a proper answer.
  await sandbox.rule({ path: 'v7/storefront', status: 500 });
  await tab(page, 'Discover').click();
  await expect(button(page, 'Retry')).toBeVisible();
  await tab(page, 'My training').click();
  await tab(page, 'Discover').click();
  await expect(button(page, /^Featured/)).toBeVisible();
});

for (const [how, comeBack] of [
  ['the member comes back to the app', (app: App) => app.stayAway(1)],
  [
    'the connection is back',
    async (_app: App, page: Page) => {
      // Going offline and back makes the browser fire its `online` event, with no reload involved.
      await page.context().setOffline(true);
      await page.context().setOffline(false);
    },
  ],
] as const) {
  test(`pages and pictures that could not be loaded come by themselves when ${how}`, async ({ app, page, sandbox }) => {
    const logos = /\/media\/shop-logo\//;
    await app.installClock();
    await page.route(logos, (route) => route.abort());
    await sandbox.rule({ path: 'v7/storefront', status: 500 });
    await app.open('discover');
    await expect(button(page, 'Retry')).toBeVisible();
    await page.unroute(logos);
    // Set up after the block is lifted and before the return, so the reply awaited is one that the
    // return brought about.
    const logo = page.waitForResponse(logos);
    await comeBack(app, page);
    await expect(button(page, /^Featured/)).toBeVisible();
    await logo;

    // A class is tried again by itself, but not for ever.
    await sandbox.rule({ operation: 'GroupActivityQuery', status: 500, times: 4 });
    await app.open('booking-class');
    // Each round moves the clock on by five seconds and counts again, so pauses between tries cost
    // little real time. Four requests are the first try and three repeats. They use up the rule,
    // so the load after the return succeeds.
    await expect(async () => {
      await page.clock.fastForward(5000);
      expect((await sandbox.requests()).filter(({ body }) => body.includes('GroupActivityQuery'))).toHaveLength(4);
    }).toPass();
    await expect(button(page, 'Retry')).toBeVisible();
    await comeBack(app, page);
    await expect(button(page, 'Book')).toBeVisible();
  });
}

test('what was on its way when the member left the app, and was cut off, comes at their return', async ({
  app,
  page,
}) => {
  const requests: Route[] = [];
  // Catches the first request alone; the one made after the return passes through.
  await page.route(/v7\/storefront/, (route) => void requests.push(route), { times: 1 });
  await app.open('discover');
  await expect.poll(() => requests.length).toBe(1);
  await app.comeBack();
  // Cut off after the return, so at the moment of coming back the app still had a request under
  // way and no failure to react to.
  await requests[0]?.abort();
  await expect(button(page, /^Featured/)).toBeVisible();
});

/** Leaves the app with today's diary saved and with a token that has run out, as after a night. */
async function closeOvernight(app: App, page: Page, sandbox: SandboxClient) {
  await app.open('training');
  // Waits until one stored entry holds the diary with its run; leaving sooner could leave nothing
  // to show at the next start.
  await page.waitForFunction(() =>
    Object.values(localStorage).some((saved) => /calendarNotations.*Morning run/.test(saved)),
  );
  // Ends the running app first, so that it cannot renew the tokens while they are made to expire.
  await page.goto('about:blank');
  await sandbox.expireTokens();
  await page.addInitScript(() => {
    // Done at the first load in this tab alone; a later one would overwrite the expiry time of the
    // renewed token.
    if (!sessionStorage.getItem('expired')) localStorage.setItem('secure:TOKEN_EXPIRE_TIME_KEY', '1');
    sessionStorage.setItem('expired', 'yes');
  });
  // The length of the log so far lets a caller slice off what the next start adds.
  return (await sandbox.requests()).length;
}

test('in the morning the saved diary shows at once, and the first calls carry a new token', async ({
  app,
  page,
  sandbox,
}) => {
  const before = await closeOvernight(app, page, sandbox);
  const renewals: Route[] = [];
  await page.route('**/oauth/token*', (route) => void renewals.push(route));
  await app.start();
  await expect(button(page, /^Morning run/).last()).toBeVisible();
  await expect.poll(() => renewals.length).toBe(1);
  // The gamification platform has a token of its own, and may be asked before.
  const early = (await sandbox.requests()).slice(before).filter(({ path }) => !/zezo|websocket/.test(path));
  expect(early).toEqual([]);

  await renewals[0]?.continue();
  await expect.poll(async () => (await sandbox.requests('GET .*user/me$')).at(-1)?.status).toBe(200);
  // No 401 in the whole log means that no call was refused for an old token.
  expect((await sandbox.requests()).filter(({ status }) => status === 401)).toEqual([]);
});

test('of two tabs that renew the same token at once, the refused one takes the tokens of the other', async ({
  app,
  page,
  sandbox,
  context,
}) => {
  await closeOvernight(app, page, sandbox);
  const renewals: Route[] = [];
  // Set on the context to catch both tabs; a route on `page` would miss the other one.
  await context.route('**/oauth/token*', (route) => void renewals.push(route));
  const other = await context.newPage();
  await Promise.all([app.start(), new App(other, sandbox.port).start()]);
  // Both renewals must be out before either is released, or the second tab could start with tokens
  // that are already new.
  await expect.poll(() => renewals.length).toBe(2);
  const loads = (await sandbox.requests('GET .*user/me$')).length;

  for (const renewal of renewals) await renewal.continue();
  // Points that come in meanwhile load the member once more.
  await expect.poll(async () => (await sandbox.requests('GET .*user/me$')).length).toBeGreaterThanOrEqual(loads + 2);
  // The first renewal is granted and the second refused, yet both tabs must go on showing the
  // diary.
  expect((await sandbox.requests('oauth/token')).slice(-2).map(({ status }) => status)).toEqual([200, 400]);
  for (const tab of [page, other]) await expect(button(tab, /^Morning run/).last()).toBeVisible();
});

test('Fendra: a first start after an update, without a connection, learns later who the member is', async ({
  app,
  page,
}) => {
  await app.open('chain-home');
  await page.goto('about:blank');
  await page.addInitScript(() => {
    const root = JSON.parse(localStorage.root ?? '{}');
    // Changes the version alone and keeps the other saved values, so the app finds data that a
    // different version left.
    localStorage.root = JSON.stringify({ ...root, version: 'older' });
  });
  await page.route(/\/(api|graphql)\//, (route) => route.abort());
  await app.start('fendra');
  await expect(button(page, 'Retry').first()).toBeVisible();
  // Bookings that could not be loaded must not be presented as an empty list.
  await expect(page.getByText('You have no booked classes.')).toHaveCount(0);

  // No reload follows: the running app has to fetch what it lacks by itself.
  await page.unroute(/\/(api|graphql)\//);
  await expect(page.getByRole('heading', { name: 'Welcome Alex' })).toBeVisible();
  await expect(button(page, 'My bookings (5), See all')).toBeVisible();
  await expect(tab(page, 'Activate')).toBeVisible();
});

test('no cookie goes along with what the app asks for', async ({ app, page, sandbox }) => {
  await app.open('training');
  await page.evaluate(() => {
    // biome-ignore lint/suspicious/noDocumentCookie: as a page of the gym's would leave it.
    document.cookie = 'member=before';
  });
  await page.reload();
  await expect(tab(page, 'Discover')).toBeVisible();
  // More than one load means that the app has also asked after the reload, when the cookie was
  // already set.
  await expect.poll(async () => (await sandbox.requests('user/me$')).length).toBeGreaterThan(1);
  // Limited to the services' paths, since the browser itself sends the cookie when it fetches the
  // page.
  expect((await sandbox.requests('/api/|/v\\d')).filter(({ headers }) => headers.cookie)).toEqual([]);
});
